import { scene, type Topic } from './pictures';

interface Option {
  id: string;
  optionDesc: string;
  optionImg?: string;
  behavior?: number;
  [field: string]: unknown;
}

export interface QuickQuestion {
  id: string;
  type: number;
  question: string;
  questionDesc?: string;
  options?: Option[];
  inputType?: number;
  minAppSupportVersion: number;
}

const [radio, gap, checkbox, numberPicker] = [1, 2, 3, 6];

const ask = (
  id: string,
  type: number,
  question: string,
  answers: (string | Partial<Option>)[] = [],
  rest: Partial<QuickQuestion> = {},
): QuickQuestion => ({
  id,
  type,
  question,
  options: answers.map((answer, index) => ({
    id: `${id}-${index + 1}`,
    optionDesc: '',
    ...(typeof answer === 'string' ? { optionDesc: answer } : answer),
  })),
  minAppSupportVersion: 1,
  ...rest,
});

const pictured = (optionDesc: string, topic: Topic) => ({
  optionDesc,
  optionImg: scene(topic, 'square'),
});
/** Asks for a text of one's own. */
const other = { optionDesc: '其他', behavior: 2 };

/** Asked one by one, in this order. */
export const quickQuestions: QuickQuestion[] = [
  ask('k601', radio, '你睡觉时会打呼噜吗？', ['几乎每晚', '偶尔', '从不', '不清楚']),
  ask('k602', radio, '下午困的时候，你会选什么？', [
    pictured('咖啡', 'coffee'),
    pictured('牛奶', 'milk'),
    pictured('蛋糕', 'cake'),
    pictured('睡一会儿', 'sleep'),
  ]),
  ask('k603', checkbox, '哪些东西会让你打喷嚏？', ['花粉', '灰尘', '猫或狗', '冷空气', other]),
  ask('k604', gap, '你昨天喝了几杯水？', [], { inputType: 2, questionDesc: '一杯约 250 毫升' }),
  ask('k605', gap, '你的身高是多少？', [], { inputType: 4 }),
  ask('k606', radio, '坐车看手机，你会头晕吗？', ['马上就晕', '看久了会晕', '完全不会']),
  ask('k607', radio, '你能闻出香菜的味道吗？', ['像肥皂', '很清香', '没什么感觉']),
  ask('k608', numberPicker, '你一般几岁开始长白头发？', [
    {
      unit: '岁',
      minLimit: 10,
      maxLimit: 80,
      precision: 0,
      defaultNumberPosition: 35,
    },
  ]),
  ask('k609', checkbox, '哪些运动你这个月做过？', ['跑步', '游泳', '骑车', '力量训练', other]),
  ask('k610', radio, '被蚊子咬后，包多久才消？', ['几小时', '一两天', '三天以上']),
  ask('k699', radio, '把手机贴近耳边，你听到了什么？', ['高音', '低音'], {
    minAppSupportVersion: 99_999_999,
  }),
];
