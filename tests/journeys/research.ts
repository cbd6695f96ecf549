import { journey } from './harness';

const openGroups = '/v1/questionnaire_ds/questionnaire_groups/unanswered_groups/me';

journey(
  'The research home tells what is to be answered, what has been found, and what is only missing',
  async ({ page, enter, press, see, seeScreen, fill, control, expectErrors }) => {
    expectErrors(/unanswered_groups/);
    await enter();
    await control({ path: openGroups, code: 4006, message: '太忙了' });
    await control({
      path: '/v2/questionnaire_ds/flow_questionnaires/me',
      body: { code: 0, data: { list: [], remainingCount: 0 } },
    });
    await press('研究所');
    await see('为什么要填写研究问卷？');
    await page.getByText('你完成了所有的问卷').waitFor({ state: 'detached' });
    await press('返回');
    await control();

    await press('研究所');
    await press('去回答');
    await seeScreen('research/random-question/choose-sct');
    await page.goBack();

    await press('搜索你感兴趣的研究');
    await fill('搜索你感兴趣的研究', '咖啡');
    await press('咖啡因代谢慢的人，下午喝咖啡后更难入睡。');
    await see('12306人参与了相关问卷');
    await press('有同感');
    await see('5121');
    await press('返回');
    await press('取消');

    await press('全部问卷');
    await press('查看已参与');
    await press('咖啡因和你');
    await see('问卷结果');
    await press('完成');
    await seeScreen('research/questionnaire/completed/list');
  },
);
