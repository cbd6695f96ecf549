import { journey } from './harness';

journey('Lists of a report lead to their items, and never show another person’s', async (visit) => {
  const { page, control, open, press, see, seeScreen } = visit;
  const gone = (text: string) => page.getByText(text).waitFor({ state: 'detached' });
  await visit.enter();
  await press('健康');

  // A category: what is new goes once it has been read.
  await press('变异携带');
  await press('「α-地中海贫血」的结果已更新');
  await page.frameLocator('iframe').getByText('这意味着什么').waitFor();
  await press('返回');
  await gone('「α-地中海贫血」的结果已更新');
  await press('标为已读');
  await press('确定');
  await see('标记成功');
  await gone('报告更新');

  // A list of the second generation, which invites once to its guide.
  await open('v2/report/disease/list');
  await see('怎样读懂遗传风险');
  await press('关闭');
  await press('解锁查看');
  await page.frameLocator('iframe').getByText('立即升级').last().waitFor();
  await press('返回');

  await control({ path: '/v3/report/inherit', code: 5000, status: 500 });
  visit.expectErrors(/status of (500|404)|is not iterable|is not a function/);
  await open('v2/report/inherit/list');
  await see('服务器开小差，请稍后再试');
  await control();
  // A list that can't be drawn isn't kept.
  await control({ path: '/v3/report/inherit', body: { code: 0, data: { list: {} } }, times: 1 });
  await press('重新加载');
  await see('出现了一些问题');
  await press('重新加载');
  await see('未检测到变异 14');
  await press('项目补测中');
  await see(/我们正在进行补测/);
  await press('确定');

  // The same place holds the father's list, of the first generation.
  await open('report/home');
  await visit.choosePerson('林建国');
  await open('report/inherit/list');
  await see('检测项目 (16项)');
  await see('检测到1个突变');
  await open('report/drug/list');
  await press('镇痛与抗炎');
  await see('布洛芬');
  await press('返回');
  // Without waiting for the first class to slide away.
  await press('抗感染');
  await see('异烟肼');
  await gone('布洛芬');
  await see('异烟肼');
  await press('异烟肼');
  await seeScreen('report/drug/detail');
});
