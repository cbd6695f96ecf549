import { type Disease, locus } from './disease';

export const metabolism: Record<string, Disease> = {
  '2 型糖尿病': {
    englishName: 'Type 2 Diabetes',
    description:
      '2 型糖尿病是最常见的糖尿病类型，占全部糖尿病的九成以上。身体对胰岛素不再敏感，胰腺又逐渐分泌不出足够的胰岛素，血糖便长期偏高。它起病缓慢，许多人在体检时才发现。长期的高血糖会损伤血管和神经，累及眼睛、肾脏、心脏和双脚。好消息是，它是最能够通过生活方式来预防的慢性病之一：即使遗传风险偏高，控制体重、坚持运动也能把发病的可能降低一半左右。',
    prevalence: 11.2,
    ages: [40, 65],
    heritability: [30, 70],
    advice: '控制体重、多运动，每年查一次血糖',
    loci: [
      locus('KCNQ1', 'rs2237892', 11, ['C', 'T'], 0.66, 1.38),
      locus('CDKAL1', 'rs7754840', 6, ['C', 'G'], 0.4, 1.26),
      locus('SLC30A8', 'rs13266634', 8, ['C', 'T'], 0.56, 1.18),
      locus('TCF7L2', 'rs7903146', 10, ['T', 'C'], 0.03, 1.45),
    ],
    factors: [
      [
        '超重和腹部肥胖',
        '腹部脂肪会降低身体对胰岛素的敏感程度。体重下降 5% 到 7%，就能明显降低患病风险。男性腰围最好控制在 90 厘米以内，女性在 85 厘米以内。',
        '肥胖',
        '饮食控制效果',
      ],
      [
        '缺少运动',
        '肌肉活动时会直接消耗血糖。每周至少 150 分钟快走、骑车这样的中等强度运动，分在五天里完成，效果最好。',
        '有氧减脂',
      ],
      [
        '精制主食和含糖饮料',
        '它们使血糖快速升高。用全谷物、豆类代替一部分白米白面，用水或茶代替饮料，并多吃蔬菜。',
        '膳食纤维',
      ],
    ],
    symptoms: [
      '口渴、喝水多、小便多',
      '容易饿，吃得多体重却下降',
      '容易疲倦，视力模糊',
      '伤口愈合慢，皮肤发痒',
    ],
    selfTest:
      '<p>早期往往没有感觉，检查血糖比等待症状更可靠：</p><ul><li>40 岁以后，或超重、有家族史的成年人，每年查一次空腹血糖和糖化血红蛋白。</li><li>空腹血糖在 6.1 到 7.0 mmol/L 之间属于糖尿病前期，这时改变生活方式最有效。</li></ul>',
    references: [
      [
        'Unoki H 等. ',
        'SNPs in KCNQ1 are associated with susceptibility to type 2 diabetes in East Asian and European populations. ',
        'Nature Genetics, 2008, 40: 1098-1102.',
      ],
      [
        'Sladek R 等. ',
        'A genome-wide association study identifies novel risk loci for type 2 diabetes. ',
        'Nature, 2007, 445: 881-885.',
      ],
      [
        'Knowler WC 等. ',
        'Reduction in the incidence of type 2 diabetes with lifestyle intervention or metformin. ',
        'New England Journal of Medicine, 2002, 346: 393-403.',
      ],
      [
        'Li G 等. ',
        'The long-term effect of lifestyle interventions to prevent diabetes in the China Da Qing Diabetes Prevention Study. ',
        'Lancet, 2008, 371: 1783-1789.',
      ],
    ],
  },
  痛风: {
    englishName: 'Gout',
    description:
      '痛风是尿酸盐结晶沉积在关节里引起的炎症，常在夜间突然发作，大脚趾根部红肿剧痛。尿酸是嘌呤代谢的产物，主要由肾脏排出；排得慢或产生得多，血尿酸就会升高。尿酸高不等于痛风，多数人终生不发作，但长期升高会增加关节和肾脏受损的可能。',
    prevalence: 1.1,
    ages: [40, 60],
    heritability: [40, 70],
    advice: '多喝水、少饮酒，每年查一次血尿酸',
    loci: [
      locus('ABCG2', 'rs2231142', 4, ['T', 'G'], 0.3, 1.74),
      locus('SLC2A9', 'rs3733591', 4, ['C', 'T'], 0.62, 1.2),
      locus('GCKR', 'rs1260326', 2, ['T', 'C'], 0.49, 1.14),
    ],
    factors: [
      ['饮酒', '酒精使尿酸增多，又妨碍肾脏排出，啤酒的影响最大。发作期间请不要饮酒。', '酒精代谢'],
      [
        '高嘌呤食物',
        '动物内脏、浓肉汤、贝类和部分海鱼含有较多嘌呤。蔬菜和豆制品中的嘌呤影响很小，不必忌口。',
      ],
      ['超重', '体重每降低一些，尿酸也会随之下降。请慢慢减，过快减重反而可能诱发痛风。', '肥胖'],
    ],
    symptoms: [
      '夜间突然出现的关节红、肿、热、痛',
      '多从大脚趾根部开始',
      '一到两周后自行缓解，以后反复',
    ],
    selfTest:
      '<p>血尿酸超过 420 μmol/L 为高尿酸血症。没有发作过的人一般先调整饮食，是否用药请听从医生的建议。</p>',
    references: [
      [
        'Woodward OM 等. ',
        'Identification of a urate transporter, ABCG2, with a common functional polymorphism causing gout. ',
        'PNAS, 2009, 106: 10338-10342.',
      ],
      [
        'Choi HK 等. ',
        'Purine-rich foods, dairy and protein intake, and the risk of gout in men. ',
        'New England Journal of Medicine, 2004, 350: 1093-1103.',
      ],
    ],
  },
  高脂血症: {
    englishName: 'Hyperlipidemia',
    description:
      '高脂血症指血液中的胆固醇或甘油三酯过高。它本身没有感觉，却会让脂质一点点沉积在血管壁上，是冠心病和脑卒中的重要原因。血脂受遗传和饮食共同影响，抽一次血就能知道。',
    prevalence: 18.6,
    ages: [35, 65],
    heritability: [40, 60],
    advice: '少吃动物脂肪，每年查一次血脂',
    loci: [
      locus('APOA5', 'rs662799', 11, ['G', 'A'], 0.27, 1.44),
      locus('APOE', 'rs429358', 19, ['C', 'T'], 0.09, 1.35),
      locus('GCKR', 'rs1260326', 2, ['T', 'C'], 0.49, 1.16),
    ],
    factors: [
      [
        '饱和脂肪',
        '肥肉、黄油和油炸食品会升高胆固醇。可以换成鱼、坚果和植物油。',
        'Omega-3 脂肪酸',
      ],
      ['饮酒和甜食', '过多的酒精和糖会在肝脏里变成甘油三酯。', '酒精代谢'],
      ['久坐', '规律的有氧运动能提高对血管有益的高密度脂蛋白胆固醇。', '有氧减脂'],
    ],
    symptoms: ['通常没有症状', '少数人眼睑或手肘上出现黄色的小斑块'],
    selfTest:
      '<p>20 岁以后至少每五年查一次血脂，40 岁以上或有家族史的人每年一次。抽血前空腹 8 到 12 小时。</p>',
    references: [
      [
        'Teslovich TM 等. ',
        'Biological, clinical and population relevance of 95 loci for blood lipids. ',
        'Nature, 2010, 466: 707-713.',
      ],
    ],
  },
  肥胖: {
    englishName: 'Obesity',
    description:
      '肥胖指体内脂肪过多，体重指数（体重千克数除以身高米数的平方）达到 28 以上。基因影响食欲、饱腹感和脂肪的储存，但它决定的是倾向，不是体重本身。肥胖会增加糖尿病、高血压、脂肪肝和关节病的风险。',
    prevalence: 14.1,
    ages: [20, 60],
    heritability: [40, 70],
    advice: '细嚼慢咽、规律运动，每周称一次体重',
    loci: [
      locus('FTO', 'rs9939609', 16, ['A', 'T'], 0.12, 1.31),
      locus('MC4R', 'rs17782313', 18, ['C', 'T'], 0.2, 1.18),
      locus('BDNF', 'rs6265', 11, ['C', 'T'], 0.5, 1.08),
    ],
    factors: [
      [
        '热量过剩',
        '每天多吃一小碗饭的热量，一年可能增加好几公斤体重。先减少含糖饮料和零食，比节食更容易坚持。',
        '饮食控制效果',
        '甜味偏好',
      ],
      ['睡眠不足', '缺觉会使人更饿，也更想吃高热量食物。', '睡眠深度'],
      ['活动太少', '运动不仅消耗热量，还能减弱 FTO 等基因的影响。', '力量减脂', '有氧减脂'],
    ],
    symptoms: ['体重和腰围逐渐增加', '活动后容易气短、出汗', '睡觉打鼾'],
    selfTest: '<p>在早晨空腹时量体重和腰围。体重指数 24 到 28 为超重，28 以上为肥胖。</p>',
    references: [
      [
        'Frayling TM 等. ',
        'A common variant in the FTO gene is associated with body mass index and predisposes to childhood and adult obesity. ',
        'Science, 2007, 316: 889-894.',
      ],
      [
        'Kilpeläinen TO 等. ',
        'Physical activity attenuates the influence of FTO variants on obesity risk. ',
        'PLoS Medicine, 2011, 8: e1001116.',
      ],
    ],
  },
  甲状腺功能减退: {
    englishName: 'Hypothyroidism',
    description:
      '甲状腺功能减退指甲状腺激素不足，身体的各种活动因此变慢。最常见的原因是免疫系统误伤了自己的甲状腺。它容易被当作疲劳或衰老，但用一次抽血就能查出，每天服一片药便能很好地控制。',
    prevalence: 1.0,
    ages: [30, 60],
    heritability: [50, 70],
    advice: '持续怕冷、乏力时查一次甲状腺功能',
    loci: [
      locus('CTLA4', 'rs231775', 2, ['G', 'A'], 0.67, 1.25),
      locus('TPO', 'rs11675434', 2, ['T', 'C'], 0.45, 1.17),
    ],
    factors: [
      [
        '碘的摄入',
        '碘太少和太多都会影响甲状腺。正常使用碘盐即可，不要自行大量补充海带或碘剂。',
        '硒',
      ],
      ['怀孕和产后', '这段时间甲状腺功能容易波动，备孕时最好先查一次。'],
      [
        '其他自身免疫病',
        '患有白癜风、类风湿关节炎等疾病的人更容易同时出现甲减。',
        '白癜风',
        '类风湿关节炎',
      ],
    ],
    symptoms: ['怕冷、乏力、嗜睡', '皮肤干燥、脱发', '体重增加、便秘', '记忆力下降、情绪低落'],
    references: [
      [
        'Eriksson N 等. ',
        'Novel associations for hypothyroidism include known autoimmune risk loci. ',
        'PLoS One, 2012, 7: e34442.',
      ],
    ],
  },
  骨质疏松: {
    englishName: 'Osteoporosis',
    description:
      '骨质疏松是骨量减少、骨骼变脆的疾病，轻轻一跌就可能骨折。骨量在 30 岁前后达到顶峰，以后缓慢下降，女性绝经后下降更快。年轻时存下的骨量越多，年老时越安全。',
    prevalence: 6.4,
    ages: [50, 80],
    heritability: [50, 80],
    advice: '补足钙和维生素 D，多做负重运动',
    loci: [
      locus('LRP5', 'rs3736228', 11, ['T', 'C'], 0.2, 1.3),
      locus('TNFRSF11B', 'rs4355801', 8, ['A', 'G'], 0.7, 1.2),
      locus('WNT16', 'rs3801387', 7, ['A', 'G'], 0.62, 1.15),
    ],
    factors: [
      [
        '钙和维生素 D 不足',
        '每天 300 毫升牛奶，加上豆制品和绿叶菜，能满足大部分钙的需要；晒太阳帮助身体合成维生素 D。',
        '钙',
        '维生素 D',
      ],
      ['缺少负重运动', '快走、跳绳和力量训练都在提醒骨骼保持强壮。', '肌肉力量'],
      ['吸烟和过量饮酒', '两者都会加快骨量流失。'],
    ],
    symptoms: ['早期没有感觉', '身高变矮、驼背', '腰背疼痛', '轻微外力就发生骨折'],
    selfTest:
      '<p>女性 65 岁、男性 70 岁以上建议做一次骨密度检查；绝经早或跌倒后骨折过的人应当提前。</p>',
    references: [
      [
        'Richards JB 等. ',
        'Bone mineral density, osteoporosis, and osteoporotic fractures: a genome-wide association study. ',
        'Lancet, 2008, 371: 1505-1512.',
      ],
    ],
  },
};
