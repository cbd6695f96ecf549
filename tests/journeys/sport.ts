import { journey } from './harness';

journey('Sport and pregnancy are read from the home of a report to its science', async (visit) => {
  const { page, press, see, seeScreen } = visit;
  const gone = (text: string) => page.getByText(text).waitFor({ state: 'detached' });
  await visit.enter('13800000006');
  await press('健康');

  await visit.choosePerson('罗一鸣');
  await press('了解基因如何影响你的运动表现，帮助你选择更适合的运动健身方式。');
  await press('减脂效果');
  await see('综合结论未知');
  await press('项目补测中');
  await see(/我们正在进行补测/);
  await press('确定');
  await press('返回');
  // While the first class still slides away.
  await press('力量与耐力');
  await see('力量运动');
  await gone('综合结论未知');
  await press('爆发力');
  await see('Explosive Power');
  await press('下一项：耐力');
  await see('Endurance');
  await press('返回');
  await press('返回');
  await press('返回');

  await visit.choosePerson('何静姝');
  await press('孕期营养补充');
  await see('孕期：早期');
  await press('DHA');
  await see('Docosahexaenoic Acid');
  await press('科学细节');
  await see('代谢原理');
  await press('下一项：钙');
  await see('Calcium');
  await press('返回');
  await press('返回');

  // In place of results, a man's page about pregnancy offers a test for the women of his family.
  await visit.choosePerson('周明轩');
  await press('营养需求');
  await press('叶酸');
  await press('孕期需要多少叶酸？');
  await press('前去购买');
  await seeScreen('buy/home');
});
