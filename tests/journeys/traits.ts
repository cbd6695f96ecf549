import { journey } from './harness';

journey('A trait is read from its list to the page of its rare gene, and shared', async (visit) => {
  const { page, control, open, press, see } = visit;
  await visit.enter();
  await visit.choosePerson('林建国');
  await see('报告更新');
  await press('关闭');

  await open('report/trait/list');
  await press('阅读指南');
  await see('什么是稀有基因');
  await press('进入遗传特质检测结果→');
  await press('香菜喜好');
  await see(/该项目在本次检测中未检出/);
  await press('确定');

  const row = page.getByRole('button', { name: /^酒精代谢/ });
  await row.getByText('有更新').waitFor();
  await row.tap();
  await see('Alcohol Flush Reaction');
  await press('该项为稀有基因');
  await see('稀有指数');
  await press('分享');
  await press('朋友圈');
  await press('取消');
  await see('取消分享');
  await press('取消');
  await page.getByText('分享至').waitFor({ state: 'hidden' });
  await press('返回');
  await press('下一项：咖啡因代谢');
  await see('Caffeine Metabolism');
  await press('返回');
  await row.getByText('有更新').waitFor({ state: 'detached' });

  await control({ path: '/api/report/trait/rare_gene/*', code: 5000, status: 500 });
  visit.expectErrors(/status of 500/);
  await open('report/raregene/home', { entryId: '3008', type: 'trait' });
  await see('重新加载');
  await control();
  await press('重新加载');
  await see('稀有指数');
  await press('返回');
  await see('遗传特质');
});
