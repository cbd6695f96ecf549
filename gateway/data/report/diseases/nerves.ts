import { type Disease, locus } from './disease';

export const nerves: Record<string, Disease> = {
  偏头痛: {
    englishName: 'Migraine',
    description:
      '偏头痛是反复发作的中重度头痛，多在一侧，一跳一跳地疼，常伴有恶心、怕光和怕声音。它与大脑神经的敏感性有关，不是“忍一忍”的小毛病，现在有不少有效的急性治疗和预防药物。',
    prevalence: 9.3,
    ages: [15, 45],
    heritability: [40, 60],
    advice: '记录头痛日记，找出自己的诱因',
    loci: [
      locus('PRDM16', 'rs2651899', 1, ['C', 'T'], 0.47, 1.12),
      locus('TRPM8', 'rs10166942', 2, ['T', 'C'], 0.5, 1.16),
      locus('LRP1', 'rs11172113', 12, ['T', 'C'], 0.62, 1.11),
    ],
    factors: [
      ['睡眠不规律', '睡得太少或太多都可能引起发作，周末也尽量按时起床。', '睡眠深度', '早起倾向'],
      ['咖啡因和酒精', '突然停喝咖啡或喝红酒是常见的诱因。', '咖啡因代谢', '酒精代谢'],
      ['止痛药过量', '每月服用止痛药超过 10 天，反而会使头痛更频繁。', '布洛芬', '对乙酰氨基酚'],
    ],
    symptoms: [
      '一侧搏动性头痛，持续 4 到 72 小时',
      '恶心、怕光、怕声音',
      '部分人发作前看到闪光或锯齿',
    ],
    references: [
      [
        'Chasman DI 等. ',
        'Genome-wide association study reveals three susceptibility loci for common migraine in the general population. ',
        'Nature Genetics, 2011, 43: 695-698.',
      ],
    ],
  },
  阿尔茨海默病: {
    englishName: 'Alzheimer’s Disease',
    description:
      '阿尔茨海默病是老年人最常见的认知障碍，从记不住最近的事开始，逐渐影响判断和生活能力。携带风险基因只说明可能性较高，许多携带者终生没有发病。研究估计，大约四成的认知障碍与听力、血压、运动、社交等可以改变的因素有关。',
    prevalence: 3.9,
    ages: [65, 90],
    heritability: [58, 79],
    advice: '保持运动、学习和社交，保护听力和血压',
    loci: [
      locus('APOE', 'rs429358', 19, ['C', 'T'], 0.09, 2.6),
      locus('BIN1', 'rs744373', 2, ['G', 'A'], 0.35, 1.15),
      locus('CLU', 'rs11136000', 8, ['C', 'T'], 0.78, 1.14),
    ],
    factors: [
      ['缺少运动', '每周三到五次快走、太极或跳舞，对大脑和心脏都有好处。', '耐力'],
      ['听力下降和独处', '听不清会使人减少交流。及时佩戴助听器，常和家人朋友来往。'],
      [
        '中年的高血压和糖尿病',
        '在 40 到 60 岁之间控制好它们，也是在保护晚年的大脑。',
        '高血压',
        '2 型糖尿病',
      ],
    ],
    symptoms: [
      '忘记刚刚发生的事，反复问同一个问题',
      '在熟悉的地方迷路',
      '说不出常用物品的名称',
      '性格或情绪改变',
    ],
    selfTest:
      '<p>偶尔忘记事情、过后又想起来，是正常的老化。如果健忘影响了日常生活，请陪同家人到神经内科或记忆门诊做一次认知评估。</p>',
    references: [
      [
        'Corder EH 等. ',
        'Gene dose of apolipoprotein E type 4 allele and the risk of Alzheimer’s disease in late onset families. ',
        'Science, 1993, 261: 921-923.',
      ],
      [
        'Livingston G 等. ',
        'Dementia prevention, intervention, and care: 2020 report of the Lancet Commission. ',
        'Lancet, 2020, 396: 413-446.',
      ],
    ],
  },
  帕金森病: {
    englishName: 'Parkinson’s Disease',
    description:
      '帕金森病是大脑中产生多巴胺的神经细胞逐渐减少引起的，表现为动作变慢、手抖和肌肉僵硬。病情发展通常很慢，药物和坚持运动可以让人在很多年里保持独立生活。',
    prevalence: 1.7,
    ages: [60, 85],
    heritability: [25, 35],
    advice: '坚持规律运动，动作变慢时看神经内科',
    loci: [
      locus('SNCA', 'rs356219', 4, ['G', 'A'], 0.58, 1.35),
      locus('LRRK2', 'rs34778348', 12, ['A', 'G'], 0.03, 2.2),
      locus('PARK16', 'rs947211', 1, ['G', 'A'], 0.55, 1.25),
    ],
    factors: [
      ['农药接触', '使用农药时戴好口罩和手套，蔬果洗净再吃。'],
      ['头部外伤', '骑车、滑雪时请戴头盔。'],
      ['缺少运动', '长期坚持运动的人患病较少，患病后运动也能延缓进展。', '肌肉恢复'],
    ],
    symptoms: [
      '安静时一侧手抖',
      '动作变慢，写字越来越小',
      '嗅觉减退、便秘，可能早许多年出现',
      '睡梦中喊叫或挥动手脚',
    ],
    references: [
      [
        'Satake W 等. ',
        'Genome-wide association study identifies common variants at four loci as genetic risk factors for Parkinson’s disease. ',
        'Nature Genetics, 2009, 41: 1303-1307.',
      ],
    ],
  },
  年龄相关性黄斑变性: {
    englishName: 'Age-related Macular Degeneration',
    description:
      '黄斑是视网膜的中心，负责看清细节。随着年龄增长，黄斑逐渐退化，看东西中间模糊、变形，而周围的视野仍然正常。及早发现湿性病变并治疗，可以保住大部分视力。',
    prevalence: 5.6,
    ages: [55, 85],
    heritability: [45, 70],
    advice: '不吸烟，50 岁后每年检查一次眼底',
    loci: [
      locus('ARMS2', 'rs10490924', 10, ['T', 'G'], 0.41, 2.1),
      locus('CFH', 'rs800292', 1, ['G', 'A'], 0.6, 1.65),
    ],
    factors: [
      ['吸烟', '吸烟者的患病风险是不吸烟者的两到三倍。'],
      ['强光', '户外活动时戴能阻挡紫外线的太阳镜。'],
      [
        '绿叶蔬菜和鱼吃得少',
        '菠菜、羽衣甘蓝中的叶黄素和深海鱼对黄斑有益。',
        'Omega-3 脂肪酸',
        '锌',
      ],
    ],
    symptoms: ['直线看起来弯曲', '视野中央出现暗影', '看书需要更亮的光'],
    selfTest:
      '<p>遮住一只眼睛，看方格纸中央的一点。如果格子弯曲或缺损，请尽快到眼科检查；然后换另一只眼睛。</p>',
    references: [
      [
        'Dewan A 等. ',
        'HTRA1 promoter polymorphism in wet age-related macular degeneration. ',
        'Science, 2006, 314: 989-992.',
      ],
    ],
  },
  青光眼: {
    englishName: 'Glaucoma',
    description:
      '青光眼是视神经逐渐受损的一组疾病，多与眼压偏高有关。它先影响周围的视野，早期很难察觉，而失去的视野不能恢复，所以定期检查特别重要。及早用药大多可以控制。',
    prevalence: 2.6,
    ages: [40, 80],
    heritability: [35, 70],
    advice: '40 岁后每一到两年查一次眼压和眼底',
    loci: [
      locus('ABCA1', 'rs2487032', 9, ['A', 'G'], 0.55, 1.32),
      locus('SIX6', 'rs10483727', 14, ['T', 'C'], 0.75, 1.22),
    ],
    factors: [
      ['高度近视', '600 度以上的近视会增加患病风险。'],
      ['长期使用激素', '含激素的眼药水请按医生的建议使用，不要自行长期滴用。'],
      ['家族史', '父母或兄弟姐妹患病的人，应当更早开始检查。'],
    ],
    symptoms: [
      '早期没有感觉',
      '走路时容易碰到两侧的东西',
      '突然眼痛、头痛、看灯有彩虹圈时请立即就医',
    ],
    references: [
      [
        'Chen Y 等. ',
        'Common variants near ABCA1 and in PMM2 are associated with primary open-angle glaucoma. ',
        'Nature Genetics, 2014, 46: 1115-1119.',
      ],
    ],
  },
  原发性震颤: {
    englishName: 'Essential Tremor',
    description:
      '原发性震颤是最常见的运动障碍之一，端杯子、写字时双手不由自主地抖动。它通常进展缓慢，不影响寿命。轻微的不必治疗，影响生活时有药物可以减轻。',
    prevalence: 1.1,
    ages: [40, 75],
    heritability: [45, 90],
    advice: '少喝浓茶和咖啡，影响生活时再考虑用药',
    loci: [
      locus('LINGO1', 'rs9652490', 15, ['G', 'A'], 0.2, 1.45),
      locus('STK32B', 'rs10937625', 4, ['C', 'T'], 0.3, 1.2),
    ],
    factors: [
      ['咖啡因', '咖啡、浓茶和能量饮料会使抖动更明显。', '咖啡因代谢'],
      ['紧张和疲劳', '放松和充足的睡眠能减轻抖动。', '压力恢复'],
    ],
    symptoms: ['拿东西、写字时双手抖动', '头部轻微点头或摇头', '安静休息时不抖'],
    references: [
      [
        'Stefansson H 等. ',
        'Variant in the sequence of the LINGO1 gene confers risk of essential tremor. ',
        'Nature Genetics, 2009, 41: 277-279.',
      ],
    ],
    isOlder: true,
  },
};
