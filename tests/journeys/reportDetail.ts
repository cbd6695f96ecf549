import { journey } from './harness';

journey('A health risk is read from the result to the science behind it', async (visit) => {
  const { page, control, open, press, see, seeScreen } = visit;
  await visit.enter();
  await visit.choosePerson('林建国');
  await see('报告更新');
  await press('关闭');

  await control({ path: '/v3/report/disease/*', code: 5000, status: 500 });
  visit.expectErrors(/status of 500/);
  await open('report/disease/detail', { entryId: '1001' });
  await see('服务器开小差，请稍后再试');
  await control();
  await press('重新加载');

  await see('2 型糖尿病');
  await press('遗传风险');
  await see('遗传风险倍数说明');
  await press('关闭');
  await page.getByText('遗传风险倍数说明').waitFor({ state: 'hidden' });
  await press('很有帮助');
  await see('感谢您的反馈!');

  await page
    .getByText(/^[\d.]+倍$/)
    .first()
    .tap();
  await seeScreen('report/health-risk/detail');
  await press('OR');
  await see('比值比（OR）');
  await press('关闭');
  await seeScreen('report/disease/detail');

  await press('科学细节');
  await see('基因功能');
  await press('检测结果');
  await press('肥胖');
  await see('Obesity');
  await press('返回');
  await see('感谢您的反馈!');

  // A link that names no item costs this screen, not the app.
  visit.expectErrors(/entryId为空/);
  await open('report/disease/detail');
  await see('重新加载');
  await press('返回');
  await see('Type 2 Diabetes');
});
