import { place } from '../place';
import type { Trait } from './trait';

export const body: Record<string, Trait> = {
  酒精代谢: {
    englishName: 'Alcohol Flush Reaction',
    description:
      '酒精在肝脏里先变成乙醛，再变成无害的乙酸。东亚人中约四成携带一个使第二步变慢的基因型，喝酒后乙醛堆积，脸会发红、心跳加快。脸红不是“能喝”，而是身体在提醒你停下来。',
    outcomes: [
      [
        '酒精代谢正常',
        57,
        '你能较快地分解乙醛，喝酒后不易脸红。',
        '不脸红并不代表酒精对你无害，少喝仍然更好。',
      ],
      [
        '喝酒容易脸红',
        37,
        '你分解乙醛的能力只有常人的一小部分，喝酒后容易脸红、头痛。',
        '请尽量不喝。长期饮酒会明显增加你患食管癌的风险。',
      ],
      [
        '几乎不能饮酒',
        6,
        '你的两个拷贝都使这种酶失去作用，少量酒精就会让你很不舒服。',
        '请不要喝酒，也留意含酒精的菜肴和口服液。',
      ],
    ],
    places: [place('ALDH2', 'rs671', 12, 'GG AG AA'), place('ADH1B', 'rs1229984', 4, 'TT')],
    article: [
      '脸红的人更应该少喝',
      'wine',
      '乙醛会直接损伤 DNA。脸红的人如果经常喝酒，食管接触到的乙醛是不脸红的人的几倍。<b>酒量可以练出来，但乙醛的伤害不会因此减少。</b>聚会时以茶代酒，是对自己负责的选择。',
    ],
    references: [
      [
        'Brooks PJ 等. ',
        'The alcohol flushing response: an unrecognized risk factor for esophageal cancer from alcohol consumption. ',
        'PLoS Medicine, 2009, 6: e1000050.',
      ],
      [
        'Takeuchi F 等. ',
        'Confirmation of ALDH2 as a major locus of drinking behavior and of its variants regulating multiple metabolic phenotypes in a Japanese population. ',
        'Circulation Journal, 2011, 75: 911-918.',
      ],
    ],
  },
  咖啡因代谢: {
    englishName: 'Caffeine Metabolism',
    description:
      '咖啡因在肝脏里由 CYP1A2 分解，一般三到七小时减少一半。分解得快的人，睡前几小时喝一杯也无妨；分解得慢的人，下午的咖啡可能到半夜还在起作用。',
    outcomes: [
      ['咖啡因代谢较快', 41, '咖啡因在你体内停留的时间较短，提神的效果来得快去得也快。'],
      [
        '咖啡因代谢较慢',
        59,
        '咖啡因在你体内停留较久，更容易影响睡眠。',
        '中午以后改喝低因咖啡或淡茶，每天不超过两杯。',
      ],
    ],
    places: [place('CYP1A2', 'rs762551', 15, 'AA AC'), place('AHR', 'rs4410790', 7, 'CC CT')],
    article: [
      '最后一杯咖啡该在几点',
      'coffee',
      '咖啡因会占住大脑中接收“疲倦”信号的位置。代谢较慢的人，睡前八小时就该停下。茶、可乐、巧克力和一些感冒药里也有咖啡因，算总量时别忘了它们。',
    ],
    references: [
      [
        'Cornelis MC 等. ',
        'Genome-wide meta-analysis identifies regions on 7p21 (AHR) and 15q24 (CYP1A2) as determinants of habitual caffeine consumption. ',
        'PLoS Genetics, 2011, 7: e1002033.',
      ],
    ],
  },
  乳糖耐受: {
    englishName: 'Lactose Tolerance',
    description:
      '婴儿都能消化牛奶里的乳糖，断奶以后，多数人的乳糖酶会逐渐减少。这是人类原本的样子，不是疾病。只有祖先长期放牧的人群，成年后仍普遍保有这种能力。',
    outcomes: [
      [
        '成年后可能乳糖不耐',
        94,
        '一次喝较多牛奶，你可能会腹胀或腹泻。',
        '少量多次地喝，或选择酸奶、硬质奶酪和零乳糖牛奶，一样能补到钙。',
      ],
      ['乳糖耐受', 6, '你成年后仍能很好地消化乳糖，这在中国人中并不多见。'],
    ],
    places: [place('MCM6', 'rs4988235', 2, 'GG AG')],
    article: [
      '不能喝牛奶，怎样补钙',
      'milk',
      '一杯牛奶约含 250 毫克钙。同样多的钙，可以来自一杯酸奶、100 克北豆腐加一把小油菜，或 30 克奶酪。酸奶在发酵时已经消耗了一部分乳糖，多数人喝了不会不舒服。',
    ],
    references: [
      [
        'Enattah NS 等. ',
        'Identification of a variant associated with adult-type hypolactasia. ',
        'Nature Genetics, 2002, 30: 233-237.',
      ],
    ],
  },
  晕车倾向: {
    englishName: 'Motion Sickness',
    description:
      '眼睛看到的和内耳感到的不一致时，大脑会觉得不对劲，于是头晕、恶心。约三分之一的人很容易晕车，遗传的影响约占一半以上，孩子和女性更常见。',
    outcomes: [
      ['不易晕车', 64, '你的内耳和眼睛配合得较好，乘车乘船较少不适。'],
      [
        '容易晕车',
        36,
        '你的基因型在容易晕车的人中更常见。',
        '坐在前排，望向远处，不看手机；需要时在出发前半小时服用晕车药。',
      ],
    ],
    places: [place('NECTIN3', 'rs66800491', 3, 'GG AG')],
    article: [
      '坐车时怎样舒服一点',
      'hike',
      '选择颠簸小的位置：汽车前排、船的中部、飞机机翼附近。让视线落在远处不动的地方，开一点窗，出发前吃一点清淡的东西。驾驶的人几乎不晕车，因为大脑能提前知道下一个转弯。',
    ],
    references: [
      [
        'Hromatka BS 等. ',
        'Genetic variants associated with motion sickness point to roles for inner ear development, neurological processes and glucose homeostasis. ',
        'Human Molecular Genetics, 2015, 24: 2700-2708.',
      ],
    ],
  },
  耳垢类型: {
    englishName: 'Earwax Type',
    description:
      '耳垢有干、湿两种，由一个基因上的一个碱基决定，是少见的“一个位点定输赢”的特质。湿耳垢的人腋下的气味通常也较重。东亚人绝大多数是干耳垢。',
    outcomes: [
      ['干耳垢', 95, '你的耳垢应当是灰白色的碎屑。', '耳垢会自己排出，一般不需要掏。'],
      [
        '湿耳垢',
        5,
        '你的耳垢应当是黄褐色、带黏性的。',
        '它有清洁和保护的作用。觉得堵塞时请医生清理，不要用棉签往里推。',
      ],
    ],
    places: [place('ABCC11', 'rs17822931', 16, 'TT CT')],
    article: [
      '耳朵会自己打扫',
      'hearing',
      '耳道里的皮肤像传送带一样，缓慢地把耳垢带到外面。棉签常常把它推得更深，还可能划伤耳道。洗澡后擦干耳廓就够了。',
    ],
    references: [
      [
        'Yoshiura K 等. ',
        'A SNP in the ABCC11 gene is the determinant of human earwax type. ',
        'Nature Genetics, 2006, 38: 324-330.',
      ],
    ],
  },
  疼痛敏感度: {
    englishName: 'Pain Sensitivity',
    description:
      '同样的刺激，有人觉得还好，有人却疼得厉害。除了心情和经验，基因也影响着大脑怎样处理疼痛的信号。',
    outcomes: [
      ['对疼痛一般敏感', 55, '你对疼痛的感受与多数人相近。'],
      [
        '对疼痛更敏感',
        45,
        '你的大脑清除多巴胺较慢，疼痛时自身镇痛的反应较弱。',
        '看牙或做小手术前，可以告诉医生你比较怕疼。',
      ],
    ],
    places: [place('COMT', 'rs4680', 22, 'GG AG')],
    references: [
      [
        'Zubieta JK 等. ',
        'COMT val158met genotype affects mu-opioid neurotransmitter responses to a pain stressor. ',
        'Science, 2003, 299: 1240-1243.',
      ],
    ],
  },
  基础代谢: {
    englishName: 'Basal Metabolism',
    description:
      '躺着不动时，心跳、呼吸和保持体温也要消耗能量，这就是基础代谢，占一天总消耗的六成左右。肌肉越多，它越高；年龄增长，它会慢慢下降。',
    outcomes: [
      [
        '基础代谢一般',
        71,
        '你安静时消耗的能量与同龄人相近。',
        '每周做两次力量练习，增加的肌肉会帮你多消耗一些。',
      ],
      ['基础代谢较高', 29, '你安静时消耗的能量可能略多一些，较不容易发胖。'],
    ],
    places: [place('ADRB3', 'rs4994', 8, 'AG AA'), place('UCP1', 'rs1800592', 4, 'CT TT')],
    article: [
      '肌肉是怎样帮你的',
      'strength',
      '一公斤肌肉在安静时每天约消耗 13 千卡，脂肪只有 4 千卡。差别看似不大，但运动后的几个小时里，肌肉的修复还会继续消耗能量。深蹲、平板支撑和弹力带，在家就能开始。',
    ],
    references: [
      [
        'Walston J 等. ',
        'Time of onset of non-insulin-dependent diabetes mellitus and genetic variation in the β3-adrenergic-receptor gene. ',
        'New England Journal of Medicine, 1995, 333: 343-347.',
      ],
    ],
  },
};
