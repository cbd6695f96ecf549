const choice = (id: string, question: string, answers: string[], linkQuestionId = '') => ({
  id,
  type: 1,
  question,
  options: answers.map((label, index) => ({ id: `${id}-${index + 1}`, label })),
  linkQuestionId,
});

/** Questions by the id of their questionnaire. */
export const questionnaires: Record<string, { groupName: string; list: object[] } | undefined> = {
  'gut-habits': {
    groupName: '肠道健康小问卷',
    list: [
      choice('gut-1', '你每周吃几次红肉？', ['几乎不吃', '1 至 3 次', '4 次以上'], 'gut-2'),
      choice(
        'gut-2',
        '你平时的排便情况如何？',
        ['规律', '偶尔便秘或腹泻', '经常便秘或腹泻'],
        'gut-3',
      ),
      choice('gut-3', '父母或兄弟姐妹是否患过肠癌？', ['是', '否', '不清楚']),
    ],
  },
};
