/** The start page: the app in a phone-sized frame, which gets the page's own query and hash. */
export const frame = (appUrl: string) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1,viewport-fit=cover">
<title>Kelpa</title>
<style>
  html, body { height: 100%; margin: 0 }
  body { display: grid; place-items: center; background: linear-gradient(160deg, #eef2f8, #dfe6f1) }
  iframe { width: 390px; height: 844px; border: 0; background: #fff }
  @media (min-width: 480px) {
    main { padding: 12px; border-radius: 56px; background: #1c1d21; box-shadow: 0 24px 60px #22315f33 }
    iframe { border-radius: 44px; display: block }
  }
  @media (max-width: 479px) { main, iframe { width: 100%; height: 100%; display: block } }
</style>
<main><iframe title="Kelpa" allow="camera; clipboard-read; clipboard-write; fullscreen; geolocation; web-share"></iframe></main>
<script>
  const show = () => {
    document.querySelector('iframe').src = ${JSON.stringify(appUrl).replaceAll('<', '\\u003c')} + location.search + location.hash;
  };
  show();
  addEventListener('hashchange', show);
</script>
</html>`;
