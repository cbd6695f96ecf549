import type { Article } from './articles';
import type { Topic } from './pictures';

/** Articles that tell participants how the research works. */
export const guides: Article[] = [
  {
    id: 'r101',
    type: 'productIntroduction',
    title: '为什么要填写研究问卷？',
    summary: '基因只说明一部分，生活习惯补上另一部分。',
    topic: 'questionnaire',
    from: 'Kelpa 研究所',
    paragraphs: [
      '同样的基因位点，在不同的生活方式下可能有完全不同的表现。只有把两者放在一起，研究才能看清基因到底起了多大作用。',
      '你的每一份回答都会与成千上万份匿名回答一起统计。参与的人越多，得出的结论就越可靠。',
    ],
  },
  {
    id: 'r102',
    type: 'productIntroduction',
    title: '我的回答会被怎样保护？',
    summary: '姓名和联系方式不会进入研究数据。',
    topic: 'laboratory',
    from: 'Kelpa 研究所',
    paragraphs: [
      '问卷在进入研究之前，会去掉姓名、电话等能认出你的信息。研究人员看到的只是编号和统计结果。',
      '参与研究完全自愿。你可以随时在“检测服务”中撤回同意，此后新的研究不再使用你的数据。',
    ],
  },
  {
    id: 'r103',
    type: 'productIntroduction',
    title: '从问卷到报告：一个项目的诞生',
    summary: '收集、建模、验证，三步之后才会出现在你的报告里。',
    topic: 'report',
    from: 'Kelpa 研究所',
    paragraphs: [
      '当一份问卷收集到足够的回答，我们会寻找与答案相关的基因位点，并建立预测模型。',
      '模型先在“研究进展”中公开，由参与者检验它准不准。通过验证的项目，才会成为正式报告的一部分。',
    ],
  },
];

export interface Insight {
  id: string;
  name: string;
  description: string;
  topic: Topic;
  likeCount: number;
  sampleSize: number;
  sourceNames: string[];
  externalExplain: string;
  /** The answers, then each group with its shares in percent. */
  answers: string[];
  groups: Record<string, number[]>;
  minAppSupportVersion?: number;
}

const insight = (
  [id, topic, name, description]: [string, Topic, string, string],
  [likeCount, sampleSize]: [number, number],
  sourceNames: string[],
  answers: string[],
  groups: Insight['groups'],
  rest: Partial<Insight> = {},
): Insight => ({
  id,
  topic,
  name,
  description,
  likeCount,
  sampleSize,
  sourceNames,
  answers,
  groups,
  externalExplain: '图中为各组人群选择不同答案的比例，不代表因果关系。',
  ...rest,
});

const sleep = '睡眠与作息';
const diet = '口味从哪里来';
const sport = '运动与体能';
const skin = '皮肤与气候';

/** What the answers of many have shown, the newest first. */
export const insights: Insight[] = [
  insight(
    ['d501', 'sleep', '睡眠与年龄', '年纪越大越早醒？60 岁以上的人有近一半在 6 点前醒来。'],
    [3286, 18420],
    [sleep],
    ['6 点前', '6 至 8 点', '8 点后'],
    { '30 岁以下': [8, 51, 41], '30 至 59 岁': [21, 62, 17], '60 岁以上': [47, 46, 7] },
  ),
  insight(
    ['d502', 'coffee', '咖啡与入睡', '咖啡因代谢慢的人，下午喝咖啡后更难入睡。'],
    [5120, 12306],
    [sleep, diet],
    ['半小时内入睡', '半小时到一小时', '一小时以上'],
    { 代谢快: [68, 22, 10], 代谢中等: [55, 29, 16], 代谢慢: [34, 35, 31] },
  ),
  insight(
    [
      'd503',
      'chili',
      '谁更能吃辣',
      '爱吃辣不只看家乡：父母能吃辣的人，自己也能吃辣的可能高出一倍。',
    ],
    [8734, 20117],
    [diet],
    ['无辣不欢', '偶尔吃辣', '完全不吃'],
    { 父母都爱吃辣: [58, 34, 8], 父母一方爱吃: [37, 49, 14], 父母都不吃: [19, 50, 31] },
  ),
  insight(
    ['d504', 'runner', '晨跑还是夜跑', '早起型的人更能坚持运动，一年后仍有六成在跑。'],
    [1942, 9043],
    [sport, sleep, diet],
    ['仍在坚持', '偶尔运动', '已经放弃'],
    { 早起型: [61, 25, 14], 晚睡型: [38, 33, 29] },
  ),
  insight(
    ['d505', 'milk', '牛奶与肠胃', '喝牛奶后不舒服的人里，七成换成酸奶后没有不适。'],
    [2675, 11590],
    [diet],
    ['没有不适', '轻微不适', '明显不适'],
    { 牛奶: [38, 36, 26], 酸奶: [70, 22, 8] },
  ),
  insight(
    ['d506', 'mosquito', '招蚊子的体质', '觉得自己“招蚊子”的人，家里多半还有一位同伴。'],
    [12873, 16208],
    [skin],
    ['只有我', '还有一位家人', '全家都招'],
    { 男性: [36, 45, 19], 女性: [29, 49, 22] },
  ),
  insight(
    ['d507', 'sunlight', '晒黑还是晒红', '容易晒红的人更愿意涂防晒霜，但只有三成会补涂。'],
    [1408, 8127],
    [skin],
    ['会补涂', '只涂一次', '从不涂'],
    { 容易晒红: [31, 52, 17], 容易晒黑: [14, 41, 45] },
  ),
  insight(
    ['d508', 'allergy', '春天的喷嚏', '每五个人里就有一位在春天打喷嚏，多数从二十多岁开始。'],
    [2231, 10394],
    ['家族健康史', skin, diet, sleep],
    ['20 岁前', '20 至 39 岁', '40 岁以后'],
    { 父母有过敏: [42, 45, 13], 父母没有过敏: [23, 52, 25] },
  ),
  insight(
    ['d509', 'mood', '运动与心情', '每周运动三次以上的人，更常说自己“心情不错”。'],
    [4017, 13355],
    [sport],
    ['心情不错', '一般', '常常低落'],
    { 每周三次以上: [64, 28, 8], 每周一两次: [52, 36, 12], 几乎不运动: [39, 41, 20] },
  ),
  insight(
    ['d510', 'owl', '夜猫子的早餐', '晚睡的人有四成不吃早餐，是早睡人群的三倍。'],
    [3390, 14872],
    [sleep, diet],
    ['每天吃', '有时吃', '不吃'],
    { '23 点前睡': [74, 13, 13], '23 点后睡': [38, 22, 40] },
  ),
  insight(
    ['d511', 'training', '力量训练的起步', '一半人在开始力量训练的第三个月感到明显变化。'],
    [986, 5210],
    [sport],
    ['一个月内', '三个月内', '更久'],
    { 男性: [18, 53, 29], 女性: [14, 49, 37] },
  ),
  insight(
    ['d512', 'hearing', '耳机与听力', '每天戴耳机超过两小时的人，更常把电视调大声。'],
    [1775, 7731],
    ['家族健康史'],
    ['经常', '偶尔', '从不'],
    { 两小时以上: [33, 41, 26], 两小时以内: [15, 38, 47] },
    { minAppSupportVersion: 99_999_999 },
  ),
];
