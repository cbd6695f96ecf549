/** A user who writes in the community. */
export interface Member {
  id: string;
  name: string;
  avatar: string;
  additionInfo: { isParentagePro: boolean };
}

const grounds = [
  ['rgb(64, 129, 212)', 'rgb(83, 194, 236)'],
  ['rgb(131, 120, 199)', 'rgb(176, 160, 230)'],
  ['rgb(90, 160, 80)', 'rgb(146, 200, 87)'],
  ['rgb(222, 130, 60)', 'rgb(254, 174, 26)'],
  ['rgb(57, 74, 95)', 'rgb(110, 135, 165)'],
];

const names = [
  '苏苏',
  '老周爱跑步',
  '青禾',
  '阿楠',
  '沈砚',
  '一颗小番茄',
  '江边散步的人',
  '陆仁杰',
  '木木妈妈',
  '郑家老三',
  '晚风',
  '梁思远',
  '豆浆油条',
  '叶小舟',
  '北方有佳木',
  '何雨晴',
];

/** The members besides the accounts that one can log in with. */
export const members = names.map((name, index): Member => {
  const [start, end] = grounds[index % grounds.length];
  return {
    id: `u${9001 + index}`,
    name,
    avatar: `avatar:///v1?start_color=${start}&end_color=${end}`,
    additionInfo: { isParentagePro: index % 5 === 4 },
  };
});
