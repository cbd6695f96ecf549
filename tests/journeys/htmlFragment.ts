import { isolatedHtml } from '../../app/components/isolatedHtml';
import { journey } from './harness';

const hostile = `
  <style>html, body { height: 100%; }</style>
  <meta http-equiv="refresh" content="0;url=about:blank">
  <script>parent.postMessage('script ran', '*')</script>
  <script nonce="guessed">parent.postMessage('script ran', '*')</script>
  <img src="data:," onerror="parent.postMessage('handler ran', '*')">
  <iframe srcdoc="<script>top.postMessage('frame ran', '*')</script>"></iframe>
  <a href="javascript:parent.postMessage('link ran', '*')">first</a>
  <a href="/story">second</a>
  <img src="/pictures/avatar/nobody" width="40" height="40">
  <div style="height: 300px"></div>`;

journey(
  'An HTML fragment runs no scripts of its own',
  async ({ page, gateway, control, expectErrors }) => {
    expectErrors(/Content Security Policy/);
    await control({ path: '/pictures/*', delay: 500 });
    const html = isolatedHtml({
      html: hostile,
      customScript: "window.ReactNativeWebView.postMessage('ours </script> ran')",
      baseUrl: gateway,
      nonce: 'secret',
      isRelease: false,
    });
    await page.evaluate((srcdoc) => {
      const messages: string[] = [];
      Object.assign(window, { messages });
      window.addEventListener('message', ({ data }) => messages.push(data));
      const frame = document.createElement('iframe');
      frame.id = 'fragment';
      frame.style.cssText =
        'position: fixed; inset: 0; height: 100%; z-index: 99999; background: white';
      frame.setAttribute('sandbox', 'allow-scripts allow-forms allow-popups');
      frame.srcdoc = srcdoc;
      document.body.append(frame);
    }, html);
    const fragment = page.frameLocator('#fragment');
    await fragment.getByText('first').click();
    await fragment.getByText('second').click();
    await page.waitForFunction(() =>
      ['/story', '"height"'].every((part) =>
        (window as unknown as { messages: string[] }).messages.some((text) => text.includes(part)),
      ),
    );
    const messages = await page.evaluate(
      () => (window as unknown as { messages: string[] }).messages,
    );
    const heights = messages.flatMap((text) => /"height":(\d+)/.exec(text)?.[1] ?? []).map(Number);
    const others = messages.filter((text) => !text.includes('"height"'));
    const expected = [
      'ours </script> ran',
      '{"kelpaFrame":{"link":"javascript:parent.postMessage(\'link ran\', \'*\')"}}',
      `{"kelpaFrame":{"link":"${gateway}/story"}}`,
    ];
    if (others.join() !== expected.join()) throw new Error(`Messages: ${others.join('\n')}`);
    // The frame's own height would make the page jump while a picture loads, or cut a longer text.
    if (!(heights.at(-1)! > 300 && heights[0] < 844)) throw new Error(`Heights: ${heights}`);
  },
);
