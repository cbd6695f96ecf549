import type { Topic } from './pictures';
import { type ReportModule, reportItems } from './report/items';

export interface Project {
  id: string;
  name: string;
  topic: Topic;
  description: string;
  /** What the two ends of the prediction stand for. */
  ends: [low: string, high: string];
  /** What is compared with the average. */
  subject: string;
  /** The questionnaires that it rests on, the first being the main one. */
  groups: string[];
  /** What people answer, with the shares in percent at the low and at the high end. */
  answers: Record<string, [low: number, high: number]>;
  reliability: number;
  sampleSize: number;
  tips: string;
  isNew?: boolean;
  /** There are too few answers to predict anything from. */
  isBuilding?: boolean;
  /** The item of the report that it has become. */
  hatched?: { module: string; itemId: string };
}

type Basis = Pick<Project, 'groups' | 'reliability' | 'sampleSize'>;

const basis = (groups: string, reliability: number, sampleSize: number): Basis => ({
  groups: groups.split(' '),
  reliability,
  sampleSize,
});

const project = (
  [id, topic, name, description]: [string, Topic, string, string],
  [low, high, subject]: [string, string, string],
  grounds: Basis,
  answers: Project['answers'],
  tips: string,
  rest: Partial<Project> = {},
): Project => ({
  id,
  topic,
  name,
  description,
  ends: [low, high],
  subject,
  answers,
  tips,
  ...grounds,
  ...rest,
});

const itemOf = (module: ReportModule, name: string) => ({
  module,
  itemId: reportItems.find((item) => item.module === module && item.name === name)?.id ?? '',
});

/** Research projects that have grown out of questionnaires. */
export const projects: Project[] = [
  project(
    [
      'l401',
      'sleep',
      '睡眠时长预测',
      '有人睡六小时就精神，有人要睡足九小时，基因能解释其中一部分。',
    ],
    ['睡得少', '睡得多', '睡眠时间'],
    basis('sleep mood', 0.68, 18420),
    { '不到 7 小时': [46, 15], '7 至 8 小时': [42, 47], '8 小时以上': [12, 38] },
    '<p><strong>睡多久才算够？</strong></p><p>不用闹钟也能自然醒、白天不犯困，就是适合你的时长。连续一周记下入睡和醒来的时间，比预测更准。</p>',
    { isNew: true },
  ),
  project(
    ['l402', 'coffee', '咖啡因与睡眠', '同样一杯下午的咖啡，有人照睡不误，有人睁眼到天亮。'],
    ['不易受影响', '容易失眠', '咖啡影响睡眠的可能性'],
    basis('coffee sleep', 0.71, 12306),
    { 没有影响: [64, 21], 睡得更浅: [25, 37], 很难入睡: [11, 42] },
    '<p><strong>什么时候喝最后一杯？</strong></p><p>咖啡因在体内减半大约需要五个小时。容易受影响的人，午饭后改喝低因咖啡或白水。</p>',
    { isNew: true },
  ),
  project(
    ['l403', 'routes', '晕车倾向', '坐车看手机就头晕？这个项目已经通过验证。'],
    ['不易晕车', '容易晕车', '晕车的可能性'],
    basis('sport', 0.76, 31250),
    { 从不: [71, 22], 偶尔: [22, 41], 经常: [7, 37] },
    '',
    { hatched: itemOf('trait', '晕车倾向') },
  ),
  project(
    ['l404', 'runner', '运动后恢复速度', '剧烈运动后的酸痛会持续多久，因人而异。'],
    ['恢复较快', '恢复较慢', '运动后酸痛的时间'],
    basis('sport', 0.62, 9043),
    { 一天以内: [48, 16], 两到三天: [41, 45], 三天以上: [11, 39] },
    '<p><strong>怎样恢复得更好？</strong></p><p>运动后慢走十分钟，当晚睡足，第二天做些轻松的活动，比完全不动恢复得快。</p>',
  ),
  project(
    ['l405', 'mosquito', '蚊虫叮咬反应', '被咬以后，有人只起一个小点，有人肿成一大片。'],
    ['反应较轻', '反应较重', '被叮咬后红肿的程度'],
    basis('skin', 0.73, 16208),
    { 小红点: [58, 17], 明显红肿: [34, 46], 大片肿胀: [8, 37] },
    '<p><strong>被咬后怎么办？</strong></p><p>用凉毛巾冷敷十分钟，不要抓挠。如果呼吸不畅或全身起疹，请立即就医。</p>',
  ),
  project(
    ['l406', 'pollen', '春季打喷嚏', '花开的季节，你是赏花的人，还是躲花的人？'],
    ['不易打喷嚏', '容易打喷嚏', '在春天打喷嚏的可能性'],
    basis('skin family-history', 0.66, 10394),
    { 几乎没有: [69, 28], 偶尔: [23, 39], 整个春天: [8, 33] },
    '<p><strong>花粉多的日子</strong></p><p>上午和有风的时候花粉最多。回家后换下外衣、洗脸，会舒服很多。</p>',
  ),
  project(
    ['l407', 'owl', '午后困倦', '午饭后总想趴一会儿，也许不只是因为吃得太饱。'],
    ['下午清醒', '下午困倦', '午后犯困的可能性'],
    basis('sleep diet', 0.59, 7712),
    { 不困: [52, 18], 有点困: [36, 44], 一定要睡: [12, 38] },
    '<p><strong>睡二十分钟就好</strong></p><p>午睡超过半小时容易进入深睡，醒来反而更累。</p>',
  ),
  project(
    ['l408', 'hearing', '听歌起鸡皮疙瘩', '听到动人的旋律时，身体会先于你作出反应。'],
    ['很少出现', '经常出现', '听音乐时起鸡皮疙瘩的可能性'],
    basis('mood', 0.57, 6180),
    { 从不: [44, 12], 有时: [43, 48], 经常: [13, 40] },
    '',
  ),
  project(
    ['l409', 'broccoli', '香菜喜好', '爱它的人每餐都要，怕它的人闻到就躲。'],
    ['喜欢', '讨厌', '讨厌香菜的可能性'],
    basis('diet', 0.78, 40226),
    { 喜欢: [66, 19], 无所谓: [25, 29], 讨厌: [9, 52] },
    '',
    { hatched: itemOf('trait', '香菜喜好') },
  ),
  project(
    ['l410', 'skin', '冬季手脚冰凉', '同一间屋子里，总有人比别人多穿一双袜子。'],
    ['手脚温暖', '手脚冰凉', '冬天手脚冰凉的可能性'],
    basis('skin sport', 0.61, 8127),
    { 很少: [57, 20], 睡前: [31, 39], 整天: [12, 41] },
    '<p><strong>让手脚暖起来</strong></p><p>先保暖躯干，再活动四肢。手指遇冷发白、疼痛时，请咨询医生。</p>',
  ),
  project(
    ['l411', 'milk', '肠道菌群与饮奶', '这个项目已经成为肠道报告的一部分。'],
    ['没有不适', '容易不适', '喝牛奶后不适的可能性'],
    basis('gut-habits diet', 0.74, 11590),
    { 没有不适: [72, 26], 轻微不适: [21, 38], 明显不适: [7, 36] },
    '',
    // A kind of report that the app doesn't know yet.
    { hatched: { module: 'microbiome', itemId: '12001' } },
  ),
  project(
    ['l412', 'eyesight', '久看屏幕后的眼疲劳', '我们刚开始收集回答，欢迎你来帮忙。'],
    ['不易疲劳', '容易疲劳', '用眼后疲劳的可能性'],
    basis('sleep', 0.52, 1204),
    { 很少: [50, 25], 有时: [35, 40], 经常: [15, 35] },
    '<p><strong>二十分钟一次</strong></p><p>每看二十分钟屏幕，望向远处二十秒，让眼睛放松。</p>',
    { isBuilding: true },
  ),
];
