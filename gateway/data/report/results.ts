import { conclusions } from './diseaseRecord';
import { diseaseRisk, type RiskLevel } from './diseaseRisks';
import { itemsOf, pick, type ReportItem, type ReportModule, reportItems, roll } from './items';

/** How a result is to be taken: in the order of a traffic light, and `plain` without any judgement. */
export type Tone = 'raised' | 'slight' | 'average' | 'low' | 'plain';

export interface ItemResult {
  text: string;
  tone: Tone;
  /** Variants that were found. */
  variants?: number;
  /** Of a drug: -2 with caution, -1 less, 0 as usual, 1 more. */
  dose?: number;
}

/** What can come out for a trait; the first is the more frequent in China. */
const traitResults: Record<string, string> = {
  双眼皮: '更可能是单眼皮、更可能是双眼皮',
  卷发: '直发、自然卷的可能较大',
  发际线: '发际线较平、更可能有美人尖',
  酒窝: '没有酒窝的可能较大、更可能有酒窝',
  雀斑: '不易长雀斑、容易长雀斑',
  头发粗细: '头发较粗、头发较细',
  脱发倾向: '脱发可能一般、脱发可能较高',
  酒精代谢: '酒精代谢正常、喝酒容易脸红',
  咖啡因代谢: '咖啡因代谢较快、咖啡因代谢较慢',
  乳糖耐受: '成年后可能乳糖不耐、乳糖耐受',
  晕车倾向: '不易晕车、容易晕车',
  耳垢类型: '干耳垢、湿耳垢',
  疼痛敏感度: '对疼痛一般敏感、对疼痛更敏感',
  基础代谢: '基础代谢一般、基础代谢较高',
  苦味敏感: '能尝出苦味、对苦味不敏感',
  香菜喜好: '不讨厌香菜、可能觉得香菜有肥皂味',
  甜味偏好: '对甜味一般喜欢、更爱吃甜食',
  嗅觉敏感: '嗅觉一般、嗅觉更灵敏',
  绝对音感: '没有绝对音感的可能较大、更可能有绝对音感',
  早起倾向: '中间型、更可能是早起的人、更可能是夜猫子',
  睡眠深度: '睡眠较深、睡眠较浅',
  冒险倾向: '冒险倾向一般、更愿意尝试新事物',
  记忆力: '记忆力一般、情景记忆更好',
  压力恢复: '压力后恢复较快、压力后恢复较慢',
};

const riskTones: Record<RiskLevel, Tone> = {
  偏高: 'raised',
  略高: 'slight',
  平均: 'average',
  偏低: 'low',
};

const toneOf = (barcode: string, id: string): Tone => {
  const value = roll(barcode, `level ${id}`);
  if (value < 0.12) return 'raised';
  if (value < 0.3) return 'slight';
  return value < 0.75 ? 'average' : 'low';
};

const words = {
  need: { raised: '需求较高', slight: '需求略高', average: '需求正常', low: '需求正常' },
  ability: { raised: '较弱', slight: '略弱', average: '一般', low: '较强' },
};

const found = (variants: number): ItemResult => ({
  variants,
  tone: variants ? 'slight' : 'average',
  text: variants ? `检测到 ${variants} 个变异` : '未检测到变异',
});

const doses = ['谨慎使用', '建议减少用量', '正常用量', '建议增加用量'];

const byModule: Record<ReportModule, (barcode: string, item: ReportItem) => ItemResult> = {
  disease: (barcode, { name }) => {
    const { level } = diseaseRisk(barcode, name);
    return { tone: riskTones[level], text: conclusions[level] };
  },
  inherit: (barcode, { id }) => found(roll(barcode, `variant ${id}`) < 0.08 ? 1 : 0),
  cancer: (barcode, { id }) => found(roll(barcode, `variant ${id}`) < 0.05 ? 1 : 0),
  trait: (barcode, { id, name }) => ({
    tone: 'plain',
    text: pick(barcode, id, traitResults[name].split('、')),
  }),
  drug: (barcode, { id }) => {
    const dose = pick(barcode, id, [0, 0, 0, 0, -1, 1, -2]);
    return {
      dose,
      tone: dose === -2 ? 'raised' : dose ? 'slight' : 'average',
      text: doses[dose + 2],
    };
  },
  nutrition: (barcode, { id }) => {
    const tone = toneOf(barcode, id) as keyof typeof words.need;
    return { tone, text: words.need[tone] };
  },
  pregnancy: (barcode, item) => byModule.nutrition(barcode, item),
  fitness: (barcode, { id }) => {
    const tone = toneOf(barcode, id) as keyof typeof words.ability;
    return { tone, text: words.ability[tone] };
  },
  skin_scene: (barcode, item) => byModule.fitness(barcode, item),
};

/** What the genome of a barcode says of an item, the same wherever it shows. */
export const resultOf = (barcode: string, item: ReportItem) => byModule[item.module](barcode, item);

/** Hereditary diseases that are told apart by number, as the widest report lists them. */
const numbered: Record<string, number> = {
  遗传性耳聋: 110,
  视网膜色素变性: 92,
  遗传性痉挛性截瘫: 88,
  联合氧化磷酸化缺陷症: 58,
  脊髓小脑共济失调: 50,
  过氧化物酶体生物发生障碍: 14,
};

const rareItems: ReportItem[] = Object.entries(numbered)
  .flatMap(([name, types]) =>
    Array.from({ length: types }, (_, index) => `${name} ${index + 1} 型`),
  )
  .map((name, index) => ({ id: String(20001 + index), module: 'inherit', group: '罕见病', name }));

/** One report looks at several hundred hereditary diseases. */
export const itemsIn = (barcode: string, module: ReportModule) =>
  module === 'inherit' && barcode === '106-2024-0001'
    ? [...itemsOf(module), ...rareItems]
    : itemsOf(module);

export const findItem = (id: string) => [...reportItems, ...rareItems].find((one) => one.id === id);
