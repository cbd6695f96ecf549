import { type Disease, locus } from './disease';

export const immunity: Record<string, Disease> = {
  类风湿关节炎: {
    englishName: 'Rheumatoid Arthritis',
    description:
      '类风湿关节炎是免疫系统误伤自己的关节引起的慢性炎症，多从手指和手腕的小关节开始，两侧对称。发病后的头几个月是治疗的最佳时机，及早用药可以避免关节变形。',
    prevalence: 0.42,
    ages: [35, 60],
    heritability: [50, 65],
    advice: '不吸烟，手指晨僵超过一小时请看风湿科',
    loci: [
      locus('PADI4', 'rs2240340', 1, ['T', 'C'], 0.42, 1.31),
      locus('CCR6', 'rs3093024', 6, ['A', 'G'], 0.5, 1.19),
      locus('STAT4', 'rs7574865', 2, ['T', 'G'], 0.33, 1.24),
    ],
    factors: [
      ['吸烟', '它是目前最明确、也最能改变的危险因素。'],
      ['牙周炎', '牙龈的慢性炎症可能唤起针对关节的免疫反应，请定期洁牙。'],
      ['缺少 Omega-3 脂肪酸', '常吃鱼的人患病的较少。', 'Omega-3 脂肪酸'],
    ],
    symptoms: ['手指、手腕对称地肿痛', '早晨关节僵硬，持续一小时以上', '乏力、低热'],
    selfTest:
      '<p>轻轻握住手掌两侧，如果手指根部明显疼痛，并且持续六周以上，请尽快到风湿免疫科就诊。</p>',
    references: [
      [
        'Suzuki A 等. ',
        'Functional haplotypes of PADI4 are associated with rheumatoid arthritis. ',
        'Nature Genetics, 2003, 34: 395-402.',
      ],
      [
        'Remmers EF 等. ',
        'STAT4 and the risk of rheumatoid arthritis and systemic lupus erythematosus. ',
        'New England Journal of Medicine, 2007, 357: 977-986.',
      ],
    ],
  },
  银屑病: {
    englishName: 'Psoriasis',
    description:
      '银屑病俗称牛皮癣，是免疫异常引起的皮肤慢性炎症，表现为边界清楚的红斑和银白色的鳞屑。它不传染。现在的治疗能让大多数人的皮肤恢复到几乎没有皮疹。',
    prevalence: 0.47,
    ages: [15, 40],
    heritability: [60, 90],
    advice: '保湿、不抓挠，咽喉发炎时及时治疗',
    loci: [
      locus('HLA-C', 'rs12191877', 6, ['T', 'C'], 0.18, 2.2),
      locus('LCE3D', 'rs4112788', 1, ['G', 'A'], 0.55, 1.25),
      locus('IL12B', 'rs3212227', 5, ['T', 'G'], 0.5, 1.18),
    ],
    factors: [
      ['感染', '扁桃体炎之后容易第一次发病，儿童和青年尤其如此。'],
      ['皮肤损伤', '抓伤、晒伤的地方可能长出新的皮疹。', '皮肤敏感'],
      ['压力、吸烟和饮酒', '它们会诱发或加重病情。', '压力恢复'],
    ],
    symptoms: ['头皮、手肘、膝盖上的红斑和白色鳞屑', '指甲出现小凹点', '少数人伴有关节疼痛'],
    references: [
      [
        'Zhang XJ 等. ',
        'Psoriasis genome-wide association study identifies susceptibility variants within LCE gene cluster at 1q21. ',
        'Nature Genetics, 2009, 41: 205-210.',
      ],
    ],
  },
  系统性红斑狼疮: {
    englishName: 'Systemic Lupus Erythematosus',
    description:
      '系统性红斑狼疮是一种自身免疫病，可以影响皮肤、关节、肾脏等多个器官，患者多为育龄女性。按时用药、定期复查的人，大多数可以长期稳定，正常工作和生育。',
    prevalence: 0.04,
    ages: [15, 45],
    heritability: [44, 66],
    advice: '注意防晒，面部持续红斑请看风湿科',
    loci: [
      locus('STAT4', 'rs7574865', 2, ['T', 'G'], 0.33, 1.51),
      locus('ETS1', 'rs1128334', 11, ['A', 'G'], 0.35, 1.37),
    ],
    factors: [
      ['紫外线', '日晒会诱发皮疹和病情活动，出门请用防晒霜和帽子。', '晒黑倾向'],
      ['雌激素变化', '怀孕、服用避孕药前请先咨询医生。'],
      ['感染和过度劳累', '它们可能使稳定的病情重新活动。'],
    ],
    symptoms: ['面颊和鼻梁上蝴蝶形的红斑', '关节痛、反复低热', '脱发、口腔溃疡', '小便有很多泡沫'],
    references: [
      [
        'Han JW 等. ',
        'Genome-wide association study in a Chinese Han population identifies nine new susceptibility loci for systemic lupus erythematosus. ',
        'Nature Genetics, 2009, 41: 1234-1237.',
      ],
    ],
  },
  哮喘: {
    englishName: 'Asthma',
    description:
      '哮喘是气道的慢性炎症。气道变得敏感，遇到花粉、冷空气或感冒时突然变窄，引起喘息和咳嗽。坚持规范用药，大多数人可以不发作，也可以正常运动。',
    prevalence: 4.2,
    ages: [1, 40],
    heritability: [50, 70],
    advice: '避开二手烟和尘螨，反复夜咳请查肺功能',
    loci: [
      locus('ORMDL3', 'rs7216389', 17, ['T', 'C'], 0.73, 1.33),
      locus('TSLP', 'rs1837253', 5, ['C', 'T'], 0.62, 1.18),
    ],
    factors: [
      ['过敏原', '尘螨、花粉、宠物毛屑最常见。每周用热水洗一次床单，能减少尘螨。', '特应性皮炎'],
      ['烟雾和空气污染', '儿童接触二手烟，患哮喘的可能会明显增加。'],
      ['呼吸道感染', '感冒是发作最常见的诱因，每年接种流感疫苗是有益的。'],
    ],
    symptoms: ['喘息，呼气时有哨音', '夜间或清晨咳嗽、胸闷', '运动或遇冷后加重'],
    references: [
      [
        'Moffatt MF 等. ',
        'Genetic variants regulating ORMDL3 expression contribute to the risk of childhood asthma. ',
        'Nature, 2007, 448: 470-473.',
      ],
    ],
  },
  特应性皮炎: {
    englishName: 'Atopic Dermatitis',
    description:
      '特应性皮炎是皮肤屏障薄弱引起的慢性湿疹，皮肤干燥、发红、剧痒，多在婴幼儿时期开始，许多孩子长大后会好转。每天保湿是最基本、也最有效的护理。',
    prevalence: 7.8,
    ages: [1, 20],
    heritability: [70, 80],
    advice: '每天涂两次润肤霜，洗澡水不要太热',
    loci: [
      locus('FLG', 'rs3126085', 1, ['A', 'G'], 0.24, 1.37),
      locus('IL13', 'rs20541', 5, ['A', 'G'], 0.34, 1.22),
    ],
    factors: [
      ['皮肤干燥', '洗澡后三分钟内涂润肤霜，最能锁住水分。', '保湿能力'],
      ['刺激和过敏', '羊毛衣物、出汗和尘螨会加重瘙痒。', '皮肤敏感'],
      ['抓挠', '越抓越痒。把指甲剪短，用冷敷代替抓挠。'],
    ],
    symptoms: ['皮肤干燥、剧烈瘙痒', '肘窝、膝窝反复出现红斑', '皮肤逐渐增厚'],
    references: [
      [
        'Sun LD 等. ',
        'Genome-wide association study identifies two new susceptibility loci for atopic dermatitis in the Chinese Han population. ',
        'Nature Genetics, 2011, 43: 690-694.',
      ],
    ],
  },
  白癜风: {
    englishName: 'Vitiligo',
    description:
      '白癜风是皮肤里产生黑色素的细胞减少，出现边界清楚的白斑。它不传染，也不影响身体健康，但会影响心情。面部的新发白斑经过光疗和外用药，往往恢复得不错。',
    prevalence: 0.56,
    ages: [10, 30],
    heritability: [46, 72],
    advice: '保护白斑不被晒伤，尽早到皮肤科治疗',
    loci: [
      locus('RNASET2', 'rs2236313', 6, ['T', 'C'], 0.5, 1.2),
      locus('ZMIZ1', 'rs1408944', 10, ['A', 'G'], 0.55, 1.18),
    ],
    factors: [
      ['晒伤', '晒伤可能引起新的白斑。', '晒黑倾向'],
      ['摩擦和外伤', '衣领、腰带长期摩擦的地方容易出现白斑。'],
      ['精神压力', '压力大时病情容易进展。', '压力恢复'],
    ],
    symptoms: ['皮肤上出现边界清楚的白斑', '白斑处的毛发也可能变白'],
    references: [
      [
        'Quan C 等. ',
        'Genome-wide association study for vitiligo identifies susceptibility loci at 6q27 and the MHC. ',
        'Nature Genetics, 2010, 42: 614-618.',
      ],
    ],
    isOlder: true,
  },
};
