import { journey } from './harness';

journey('The start page shows the lost network and both kinds of update', async (visit) => {
  const { page, gateway } = visit;
  visit.expectErrors(/Failed to load resource|net::ERR/);
  await page.setViewportSize({ width: 1000, height: 900 });
  await page.goto(gateway);
  const phone = page.frameLocator('iframe[title="Kelpa"]');
  const inPhone = (text: string | RegExp) =>
    phone.getByText(text, { exact: true }).filter({ visible: true }).last();
  const choose = (label: string) => page.locator('aside button', { hasText: label }).click();

  await inPhone('同意').click();
  await inPhone('手机登录').click();
  await choose('断开网络');
  await inPhone('当前网络不可用，请检查你的网络设置').click();
  await inPhone('无网络连接').waitFor();
  await phone.getByLabel('返回', { exact: true }).last().click();
  await inPhone('当前网络不可用，请检查你的网络设置').waitFor();
  await choose('断开网络');
  await inPhone('当前网络不可用，请检查你的网络设置').waitFor({ state: 'detached' });

  await choose('发现新版本');
  await inPhone('立即更新').click();
  await inPhone(/^下载中 \d+\.\d%$/).waitFor();
  await inPhone('安装失败').click();
  await inPhone('安装失败，请重试').waitFor();

  await choose('必须更新资源');
  await inPhone(/^正在下载资源 \[\d\.\d\dMB \/4\.00MB\]$/).waitFor();
  // The new scripts start the app again.
  await inPhone('手机登录').waitFor();
});
