import { type Place, place } from '../place';

interface SkinItem {
  /** What the genes say, from the least favourable answer on. */
  outcomes: [raised: string, slight: string, average: string];
  places: Place[];
}

const oxidation = place('SOD2', 'rs4880', 6, 'AA AG GG');
const sugar = place('GLO1', 'rs1049346', 6, 'CC CT TT');
const detoxification = place('NQO1', 'rs1800566', 16, 'CC CT TT');
const pigment = place('OCA2', 'rs1800414', 15, 'TT CT CC');
const sun = place('MC1R', 'rs885479', 16, 'AA AG GG');
const spots = place('BNC2', 'rs2153271', 9, 'CC CT TT');
const breakdown = place('MMP1', 'rs1144393', 11, 'AA AG GG');
const collagen = place('COL1A1', 'rs1800012', 17, 'GG GT TT');
const water = place('AQP3', 'rs17553719', 9, 'CC CT TT');
const barrier = place('FLG', 'rs12130219', 1, 'AA AG GG');
const inflammation = place('TNF', 'rs1800629', 6, 'GG AG AA');
const pores = place('IL1A', 'rs17561', 2, 'GG GT TT');

/** By name. */
export const skinItems: Record<string, SkinItem> = {
  抗氧化能力: {
    outcomes: ['较弱，需要加强', '略弱', '正常'],
    places: [oxidation, detoxification],
  },
  抗糖化能力: { outcomes: ['较弱，需要加强', '略弱', '正常'], places: [sugar] },
  晒黑倾向: { outcomes: ['容易晒黑', '较易晒黑', '不易晒黑'], places: [pigment, sun] },
  晒斑倾向: { outcomes: ['容易长晒斑', '较易长晒斑', '不易长晒斑'], places: [spots, sun] },
  胶原流失: { outcomes: ['流失较快', '流失略快', '流失速度正常'], places: [breakdown, collagen] },
  皱纹倾向: {
    outcomes: ['容易出现皱纹', '较易出现皱纹', '不易出现皱纹'],
    places: [breakdown, sugar],
  },
  保湿能力: { outcomes: ['较弱，容易干燥', '略弱', '正常'], places: [water, barrier] },
  皮肤敏感: { outcomes: ['容易敏感', '较易敏感', '不易敏感'], places: [inflammation, barrier] },
  痘痘倾向: { outcomes: ['容易长痘', '较易长痘', '不易长痘'], places: [pores, inflammation] },
};

export interface Ingredient {
  id: string;
  name: string;
  alias?: string;
  /** In a few words. */
  effect: string;
  description: string;
  features: string;
  places: Place[];
}

export const ingredients: Ingredient[] = [
  {
    id: 'vitamin-c',
    name: '维生素 C',
    alias: '抗坏血酸',
    effect: '中和自由基，提亮肤色',
    description: '护肤品中研究最多的抗氧化成分。浓度在 10% 到 20% 之间效果较好，见光容易失效。',
    features: '清除紫外线产生的自由基，减少色素生成，帮助合成胶原蛋白。早上和防晒一起使用。',
    places: [oxidation, detoxification],
  },
  {
    id: 'coenzyme-q10',
    name: '辅酶 Q10',
    alias: '泛醌',
    effect: '保护细胞膜不被氧化',
    description: '皮肤自身也会合成它，但从三十岁左右开始逐年减少。',
    features: '减轻氧化对细胞膜的伤害。性质温和，适合各种肤质。',
    places: [oxidation],
  },
  {
    id: 'carnosine',
    name: '肌肽',
    alias: 'β-丙氨酰-L-组氨酸',
    effect: '减少糖与胶原的结合',
    description: '由两个氨基酸组成，肌肉和大脑中含量较高。',
    features: '抢先与糖结合，使胶原蛋白不易变黄、变硬。',
    places: [sugar],
  },
  {
    id: 'niacinamide',
    name: '烟酰胺',
    alias: '维生素 B3',
    effect: '减少色素沉着，修护屏障',
    description: '2% 到 5% 的浓度适合大多数人。初次使用时皮肤可能发红，先从低浓度开始。',
    features: '阻止黑色素送到皮肤表层，同时增加神经酰胺的合成。',
    places: [pigment, spots],
  },
  {
    id: 'zinc-oxide',
    name: '氧化锌',
    effect: '反射并吸收紫外线',
    description: '物理防晒成分，同时防护 UVA 和 UVB，不进入皮肤。',
    features: '涂上后立即起效，刺激性小，敏感皮肤和儿童也能使用。',
    places: [sun, pigment],
  },
  {
    id: 'retinol',
    name: '视黄醇',
    alias: '维生素 A 醇',
    effect: '促进胶原合成，淡化细纹',
    description: '抗皱证据最充分的成分。晚上使用，从每周两次开始。',
    features: '加快角质更新，促进胶原合成。怀孕和备孕期间请不要使用。',
    places: [breakdown, collagen],
  },
  {
    id: 'peptide',
    name: '棕榈酰五肽-4',
    alias: '胜肽',
    effect: '提示皮肤补充胶原',
    description: '由五个氨基酸组成的小分子，结构与胶原分解后的片段相似。',
    features: '性质温和，不能耐受视黄醇的人可以用它代替。',
    places: [collagen],
  },
  {
    id: 'hyaluronic-acid',
    name: '透明质酸',
    alias: '玻尿酸',
    effect: '吸住水分，缓解干燥',
    description: '皮肤中天然的保湿成分，能吸住自身重量数百倍的水。',
    features: '使角质层饱满柔软。涂完后要用乳霜锁住水分，否则会更干。',
    places: [water],
  },
  {
    id: 'ceramide',
    name: '神经酰胺',
    alias: '分子钉',
    effect: '填补角质细胞之间的缝隙',
    description: '角质层的油脂中，约一半是神经酰胺。',
    features: '修复皮肤屏障，减少水分流失，也让外来的刺激不易进入。',
    places: [barrier, water],
  },
  {
    id: 'centella',
    name: '积雪草提取物',
    alias: '老虎草',
    effect: '舒缓泛红，帮助修复',
    description: '含有积雪草苷等四种活性成分，传统上用于伤口的护理。',
    features: '减轻泛红和刺痛，换季时尤其适合。',
    places: [inflammation],
  },
  {
    id: 'panthenol',
    name: '泛醇',
    alias: '维生素原 B5',
    effect: '减轻刺激，柔软皮肤',
    description: '在皮肤中转化为维生素 B5，很少引起过敏。',
    features: '抓住水分，使受刺激的皮肤恢复得更快。',
    places: [barrier, inflammation],
  },
  {
    id: 'salicylic-acid',
    name: '水杨酸',
    alias: '柳酸',
    effect: '疏通毛孔，减少粉刺',
    description: '0.5% 到 2% 的浓度用于日常护理。对阿司匹林过敏的人请不要使用。',
    features: '能溶于油脂，深入毛孔溶解堵塞的角质。',
    places: [pores],
  },
  {
    id: 'azelaic-acid',
    name: '壬二酸',
    alias: '杜鹃花酸',
    effect: '抑制细菌，淡化痘印',
    description: '小麦和大麦中天然存在的一种酸。',
    features: '减轻毛囊的炎症，痘痘消退后留下的印记也会变淡。',
    places: [pores, inflammation],
  },
];
