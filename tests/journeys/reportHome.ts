import { journey } from './harness';

journey(
  'The home of a gene report leads to its results, to tools and to further tests',
  async (visit) => {
    const { page, press, see, seeScreen } = visit;
    await visit.enter();
    await press('健康');

    const back = async () => {
      await page.evaluate(() => (globalThis as any).klapp.navigator.pop());
      await seeScreen('report/home');
    };
    const look = async (name: string, screen: string) => {
      await press(name);
      await seeScreen(screen);
      await back();
    };

    // A card is new until it has been opened.
    const unread = page.getByLabel(/，未读$/);
    await unread.nth(1).waitFor();
    await unread.first().tap();
    await seeScreen('v2/report/gene-card/detail');
    await back();
    await unread.nth(1).waitFor({ state: 'detached' });

    await look('疾病风险', 'v2/report/categorylist');
    await look('用药安全', 'v2/report/drug/classify');
    await look('生活升级', 'v2/report/healthy-expand-list');
    await look('糖尿病', 'buy/banner-webview');
    await page.getByText('旗舰新品').waitFor();
    await page.getByText('新品', { exact: true }).waitFor({ state: 'detached' });
    await look('遗传咨询', 'buy/banner-webview');
    await see('睡眠情绪');
    await press('睡眠情绪');
    await page.frameLocator('iframe').getByText('立即升级').waitFor();
  },
);
