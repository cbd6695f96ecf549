import { picture } from './pictures';

const product = (
  id: string,
  type: string,
  name: string,
  icon: string,
  supportSubmodules?: string[],
) => ({
  id,
  type,
  name,
  icon: picture(`product/${icon}`),
  supportSubmodules,
  /** Its report is of the second generation. */
  isOnlineProduct: type === 'GENETIC',
  primerIdentification: type === 'GENETIC' ? 'CHIP' : undefined,
});

/** What the service sells, by a short name that the other data use. */
export const products = {
  genetic: product('201573', 'GENETIC', '基因检测 5', 'genetic'),
  traits: product('201574', 'GENETIC', '祖源特质检测 5', 'genetic', ['trait', 'ancestor']),
  child: product('201580', 'GENETIC', '儿童基因检测', 'child', [
    'standard',
    'child36',
    'childTalent',
    'ancestor',
  ]),
  earlier: product('201520', 'HEALTH_ANCESTRY_V3', '祖源健康基因检测 3', 'genetic'),
  growth: product('201512', 'HEALTH_ANCESTRY_V3', '36 项儿童成长基因检测', 'child', ['child36']),
  sport: product('201515', 'HEALTH_ANCESTRY_V3', '18 项运动基因检测', 'genetic', ['sport18']),
  fitness: product('201516', 'HEALTH_ANCESTRY_V3', '15 项运动基因检测', 'genetic', ['sport15']),
  pregnancy: product('201518', 'HEALTH_ANCESTRY_V3', '孕期营养基因检测', 'genetic', ['pregnancy']),
  commonDiseases: product('201521', 'HEALTH_ANCESTRY_V3', '常见病风险基因检测', 'heart', [
    'disease',
  ]),
  threeHighs: product('201522', 'HEALTH_ANCESTRY_V3', '三高风险基因检测', 'heart', ['threeHigh']),
  twoCancers: product('201523', 'HEALTH_ANCESTRY_V3', '女性两癌风险基因检测', 'tumor', [
    'twoCancer',
  ]),
  cardiacArrest: product('201524', 'HEALTH_ANCESTRY_V3', '心脏骤停专项检测', 'heart', [
    'heartDisease',
  ]),
  expansion: product('201590', 'PCR_HEALTHY_EXPAND', '生活健康升级包', 'expansion'),
  paternal: product('201566', 'Y', '父系祖源全序列检测', 'paternal', ['ancestor']),
  paternalBasic: product('201567', 'PCR_Y', '父系祖源基础检测', 'paternal', ['ancestor']),
  tumor: product('201605', 'NGS', '遗传性肿瘤基因检测', 'tumor'),
  heart: product('201609', 'CVD', '遗传性心血管病基因检测', 'heart'),
  stomach: product('201584', 'HP', '幽门螺旋杆菌检测', 'stomach'),
  virus: product('201583', 'HPV', 'HPV分型检测', 'virus'),
  ovary: product('201586', 'AMH', '卵巢健康检测', 'ovary'),
  vitamins: product('201585', 'VADE', '维生素ADE检测', 'vitamins'),
  eyes: product('201588', 'MYOPIA', '高度近视基因检测', 'eyes'),
  gut: product('201610', 'GUT_HEALTH', '结直肠癌早期无创检测', 'gut'),
  carrier: product('201611', 'CARRIER_SCREENING', 'Selvora 携带者筛查', 'carrier'),
  /** Known to the app only through the configuration PRODUCT_CAPABILITY_CONFIG. */
  diabetes: product('202601', 'DIABETES', '糖尿病基因检测', 'diabetes'),
  /** Bound in another of the service's apps; this one has no profile for it. */
  quick: product('201999', 'QUICK', 'Brisa 快检', 'quick'),
  genome: product('202602', 'WGS', '全基因组旗舰检测', 'genome'),
};

export type ProductName = keyof typeof products;
