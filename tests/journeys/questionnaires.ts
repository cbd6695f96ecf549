import { journey, type Visit } from './harness';

const start = async ({ open, press, see, seeScreen }: Visit, entryId: string, person?: string) => {
  await open('research/questionnaire/overview', { entryId });
  await press('开始填写');
  await see('为谁填写？');
  await seeScreen('research/questionnaire/choose-sct');
  if (person) await press(person);
  await press('确定');
};

journey('Answers outlast an expired session and a lost answer of the service', async (visit) => {
  const { page, press, see, seeScreen, fill, control, expectErrors } = visit;
  expectErrors(/Failed to load resource/);
  await visit.enter();
  await start(visit, 'family-history', '陈秀兰');

  await seeScreen('research/questionnaire/authorize');
  const text = page.frameLocator('iframe[title="网页内容"]').last().locator('body');
  await text.waitFor();
  await text.evaluate(() => scrollTo(0, document.body.scrollHeight));
  await press('同意授权');
  await see('你有血缘关系的近亲中，有人患过肿瘤吗？');
  await press('没有');
  await press('下一题');
  await see('近亲中还有哪些慢性病？');
  // A link leads elsewhere and back.
  await visit.open('research/questionnaire/overview', { entryId: 'sleep' });
  await press('关闭');
  await visit.open('research/home');
  await see('健康档案');
  await press('返回');
  await press('其他');
  await fill('补充说明', '过敏');
  await press('糖尿病');
  await press('下一题');
  await see('祖父母中有人活过 90 岁吗？');
  await press('有');
  await control({ path: '/*/group_answer', code: 1001, status: 401, times: 1 });
  await press('完成');
  await seeScreen('auth/guide');
  await press('手机登录');
  await visit.logIn('13800000001');
  await seeScreen('feed/home');

  await start(visit, 'family-history', '陈秀兰');
  await see('祖父母中有人活过 90 岁吗？');
  // A link leads elsewhere before the answer is there.
  await control({ path: '/*/group_answer', delay: 2000, loseAnswer: true, times: 1 });
  await press('完成');
  await visit.open('research/home');
  await see('健康档案');
  await page.waitForTimeout(2000);
  await press('返回');
  await seeScreen('research/questionnaire/completed');
  await see('问卷结果');
  await see(/过敏/);
  await press('完成');
  await seeScreen('feed/home');
});
