import { journey } from './harness';

journey('A report is searched, explained and kept as a document', async (visit) => {
  const { page, fill, press, see, seeScreen } = visit;
  const back = async () => {
    await press('返回');
    await page.waitForTimeout(300);
  };
  await visit.enter();
  await press('健康');
  await see('用药安全');

  await press('搜索');
  await page.getByPlaceholder('搜索').waitFor();
  await fill('搜索', '糖尿病');
  await press('二甲双胍');
  await page.frameLocator('iframe').getByText('这意味着什么').waitFor();
  await back();
  await fill('搜索', '');
  await see('最近搜索');
  await see('二甲双胍');
  await press('取消');

  await press('用药安全');
  await press('阅读指南');
  await see('结果怎么用？');
  await press('进入药物反应');
  await press('镇痛与抗炎');
  await page.getByRole('tab', { name: '发热' }).tap();
  await page.getByText('可待因').waitFor({ state: 'detached' });
  await back();
  await back();

  await press('更新日志');
  await press('下次再说');
  await page.getByText('阅读详细说明').first().tap();
  await see('有变化的项目');
  await press('维生素 D');
  await seeScreen('v2/report/nutrition/detail');
  await back();
  await back();
  await back();

  await page.getByRole('tab', { name: '胃幽门螺旋杆菌' }).tap();
  await press('未检出幽门螺旋杆菌');
  await (await visit.pageInFront()).getByText('查看电子报告').tap();
  await see('下载');

  await visit.open('report/cancer/list');
  await press('基因');
  await press('BRCA1');
  await see('相关疾病');
  await press('下一项：BRCA2');
  await see('下一项：PALB2');
});
