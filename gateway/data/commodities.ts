/** What the guides of the app offer, by tag. */
export const commodities = [
  { id: 'c5001', commodityTag: 'y_full', name: '父系祖源全序列检测', price: 99900 },
  {
    id: 'c5002',
    commodityTag: 'std_v5_reuse_sample',
    name: '基因检测 5（沿用样本）',
    price: 49900,
  },
  {
    id: 'c5007',
    commodityTag: 'std_v5_reuse_sample_in_zy',
    name: '基因检测 5（沿用祖源样本）',
    price: 49900,
  },
  { id: 'c5003', commodityTag: 'ngs_x', name: '遗传性肿瘤基因检测（沿用样本）', price: 129900 },
  { id: 'c5004', commodityTag: 'cvd_x', name: '遗传性心血管病基因检测（沿用样本）', price: 99900 },
  { id: 'c5005', commodityTag: 'diabetes_reuse_sample', name: '糖尿病基因检测', price: 59900 },
  { id: 'c5006', commodityTag: 'flagship', name: '全基因组旗舰检测', price: 399900 },
];
