import { type Disease, locus } from './disease';

export const circulation: Record<string, Disease> = {
  冠心病: {
    englishName: 'Coronary Heart Disease',
    description:
      '冠心病是给心脏供血的冠状动脉变窄或堵塞引起的疾病，严重时会发生心肌梗死。血管的变化要经过几十年，所以任何时候开始预防都不晚。研究发现，遗传风险偏高的人如果不吸烟、不肥胖、坚持运动并合理饮食，患病的可能几乎可以降低一半。',
    prevalence: 1.0,
    ages: [45, 75],
    heritability: [40, 60],
    advice: '不吸烟，管理好血压、血脂和血糖',
    loci: [
      locus('CDKN2B-AS1', 'rs1333049', 9, ['C', 'G'], 0.52, 1.29),
      locus('PHACTR1', 'rs9349379', 6, ['G', 'A'], 0.7, 1.13),
      locus('ALDH2', 'rs671', 12, ['A', 'G'], 0.2, 1.22),
    ],
    factors: [
      ['吸烟', '吸烟直接损伤血管内壁。戒烟一年，额外的风险就能减去一半左右。'],
      [
        '高血压和高血脂',
        '它们没有感觉，却一直在伤害血管。定期测量，需要时按医生的建议用药。',
        '高血压',
        '高脂血症',
      ],
      ['缺少运动', '每周五天、每天半小时快走，就能明显保护心脏。', '耐力', '最大摄氧量'],
    ],
    symptoms: ['活动或激动时胸口发闷、发紧', '疼痛可以放射到左肩、左臂或下颌', '休息几分钟后缓解'],
    selfTest:
      '<p>如果胸痛持续 15 分钟以上，并伴有出汗、恶心，请立即拨打 120，不要自己走动或开车。</p><p>平时每年检查一次血压、血脂和血糖。</p>',
    references: [
      [
        'McPherson R 等. ',
        'A common allele on chromosome 9 associated with coronary heart disease. ',
        'Science, 2007, 316: 1488-1491.',
      ],
      [
        'Khera AV 等. ',
        'Genetic risk, adherence to a healthy lifestyle, and coronary disease. ',
        'New England Journal of Medicine, 2016, 375: 2349-2358.',
      ],
    ],
  },
  高血压: {
    englishName: 'Hypertension',
    description:
      '高血压指安静时血压多次达到 140/90 毫米汞柱以上。多数人没有任何感觉，但血管、心脏、大脑和肾脏长期承受着过高的压力。少吃盐、控制体重和规律运动，能使血压下降到相当于一种降压药的程度。',
    prevalence: 23.2,
    ages: [35, 70],
    heritability: [30, 50],
    advice: '每天食盐不超过 5 克，定期在家量血压',
    loci: [
      locus('ATP2B1', 'rs17249754', 12, ['G', 'A'], 0.65, 1.19),
      locus('CYP17A1', 'rs11191548', 10, ['T', 'C'], 0.75, 1.16),
      locus('AGT', 'rs699', 1, ['G', 'A'], 0.83, 1.1),
    ],
    factors: [
      [
        '吃得太咸',
        '中国人平均每天吃盐约 10 克，是建议量的两倍。酱油、咸菜和外卖里的盐也要算在内。',
      ],
      ['超重', '体重每减少 1 公斤，收缩压大约下降 1 毫米汞柱。', '肥胖'],
      ['饮酒和睡眠不足', '过量饮酒、长期熬夜都会使血压升高。', '酒精代谢', '睡眠深度'],
    ],
    symptoms: ['大多没有症状', '部分人有头晕、头痛、耳鸣'],
    selfTest:
      '<p>安静坐 5 分钟后测量，手臂与心脏同高，连测两次取平均值。在家测量的数值达到 135/85 以上，请到医院复查。</p>',
    references: [
      [
        'Kato N 等. ',
        'Meta-analysis of genome-wide association studies identifies common variants associated with blood pressure variation in east Asians. ',
        'Nature Genetics, 2011, 43: 531-538.',
      ],
    ],
  },
  心房颤动: {
    englishName: 'Atrial Fibrillation',
    description:
      '心房颤动是最常见的持续性心律失常：心房快速而无规律地颤动，心跳忽快忽慢。它本身不一定危险，但血液在心房里流得慢，容易形成血栓，使脑卒中的风险增加。及早发现并按医生的建议抗凝，可以避免大部分卒中。',
    prevalence: 1.6,
    ages: [55, 80],
    heritability: [40, 60],
    advice: '学会数脉搏，跳得不齐时做一次心电图',
    loci: [
      locus('PITX2', 'rs2200733', 4, ['T', 'C'], 0.5, 1.42),
      locus('ZFHX3', 'rs2106261', 16, ['T', 'C'], 0.33, 1.21),
    ],
    factors: [
      ['高血压', '它是房颤最常见的原因，控制血压就能降低风险。', '高血压'],
      ['饮酒', '一次大量饮酒也可能诱发房颤。', '酒精代谢'],
      ['睡眠呼吸暂停', '打鼾严重、白天嗜睡的人应当检查睡眠。'],
    ],
    symptoms: ['心慌，心跳不整齐', '容易疲劳、气短', '也可能完全没有感觉'],
    selfTest: '<p>把食指和中指放在手腕内侧，数 30 秒脉搏。如果间隔忽长忽短，请尽快做心电图。</p>',
    references: [
      [
        'Gudbjartsson DF 等. ',
        'Variants conferring risk of atrial fibrillation on chromosome 4q25. ',
        'Nature, 2007, 448: 353-357.',
      ],
    ],
  },
  缺血性脑卒中: {
    englishName: 'Ischemic Stroke',
    description:
      '缺血性脑卒中又叫脑梗死，是脑血管被堵塞、部分脑组织缺血造成的。发病后每一分钟都很重要：在 4.5 小时以内送到有条件的医院，许多人可以恢复良好。大约九成的卒中与血压、吸烟、饮食等可以改变的因素有关。',
    prevalence: 1.7,
    ages: [50, 80],
    heritability: [30, 40],
    advice: '把血压控制好，记住卒中的三个信号',
    loci: [
      locus('HDAC9', 'rs2107595', 7, ['A', 'G'], 0.33, 1.3),
      locus('MTHFR', 'rs1801133', 1, ['T', 'C'], 0.47, 1.16),
    ],
    factors: [
      ['高血压', '控制血压是预防卒中最有效的一步。', '高血压'],
      ['心房颤动', '心房里的血栓可能随血流进入大脑。', '心房颤动'],
      ['叶酸不足', '携带 MTHFR 风险基因型的人更需要绿叶蔬菜和豆类中的叶酸。', '叶酸'],
    ],
    symptoms: ['一侧面部下垂，口角歪斜', '一侧手臂无力，抬不起来', '说话不清，或听不懂别人的话'],
    selfTest:
      '<p>出现上面任何一个症状，请立即拨打 120 并记下发病的时间，即使症状几分钟后消失。</p>',
    references: [
      [
        'Bellenguez C 等. ',
        'Genome-wide association study identifies a variant in HDAC9 associated with large vessel ischemic stroke. ',
        'Nature Genetics, 2012, 44: 328-333.',
      ],
      [
        'O’Donnell MJ 等. ',
        'Global and regional effects of potentially modifiable risk factors associated with acute stroke in 32 countries (INTERSTROKE). ',
        'Lancet, 2016, 388: 761-775.',
      ],
    ],
  },
  静脉血栓: {
    englishName: 'Venous Thromboembolism',
    description:
      '静脉血栓是血液在静脉里凝成的血块，多见于小腿和大腿。血块脱落后可能堵住肺部的血管，那时需要紧急治疗。久坐不动的长途旅行、手术和卧床是常见的诱因，多活动双腿就能很好地预防。',
    prevalence: 0.1,
    ages: [40, 80],
    heritability: [40, 60],
    advice: '久坐时每小时起来走一走，手术前告诉医生',
    loci: [
      locus('F11', 'rs2289252', 4, ['T', 'C'], 0.4, 1.35),
      locus('FGG', 'rs2066865', 4, ['A', 'G'], 0.38, 1.27),
    ],
    factors: [
      ['长时间不动', '乘飞机或火车超过 4 小时，请多喝水，勤活动脚踝。'],
      ['手术和卧床', '提前告诉医生家族史，医生会安排合适的预防。'],
      ['激素类药物', '部分避孕药会增加血栓的可能，使用前请咨询医生。'],
    ],
    symptoms: ['一条腿肿胀、疼痛、发热', '突然气短、胸痛时请立即就医'],
    references: [
      [
        'Smith NL 等. ',
        'Association of genetic variations with nonfatal venous thrombosis in postmenopausal women. ',
        'JAMA, 2007, 297: 489-498.',
      ],
    ],
  },
};
