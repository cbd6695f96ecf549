import { readCode, readPixels } from './codes';
import { journey } from './harness';

journey(
  'A gene card is found among all, shared with a code that works, and invites to more',
  async (visit) => {
    const { page, press, see, seeScreen } = visit;
    await visit.enter();
    await press('健康');
    await press('更多基因卡');
    await seeScreen('v2/report/gene-card/list');
    // The report's home shows this card too.
    await page.getByTestId('screen:v2/report/gene-card/list').getByLabel('我从哪里来').tap();
    await see('南方汉族');

    const share = async (outcome: string) => {
      await press('分享到微信');
      const picture = page.locator('.stand-in img');
      await picture.waitFor();
      const address = (await picture.getAttribute('src')) ?? '';
      await press(outcome);
      return address;
    };
    const picture = await share('取消');
    await see('取消分享');
    const { width, height, data } = await readPixels(page, picture);
    const code = await readCode(width, height, data);
    if (!code?.includes('shareId=')) throw new Error(`The code says ${code}`);
    await share('发送成功');
    await see('分享成功');

    await page
      .getByLabel(/^第\d+页/)
      .last()
      .tap();
    await see('立即升级');
    await press('关闭');
    await seeScreen('v2/report/gene-card/list');
  },
);

journey('A card whose claim got no answer is among the others', async (visit) => {
  const { page, press, see, open } = visit;
  const seeCard = (name: string) =>
    page.getByLabel(name).filter({ visible: true }).last().waitFor();
  visit.expectErrors(/claimed_cards/);
  await visit.enter('13800000003');
  await see('立即领取');
  await open('v2/report/gene-card/list');
  await seeCard('夜猫子');
  await press('返回');
  await visit.control({ path: '*/claimed_cards', loseAnswer: true });
  await press('立即领取');
  await see(/^尚未收到结果/);
  await open('v2/report/gene-card/list');
  await seeCard('十周年纪念');
});
