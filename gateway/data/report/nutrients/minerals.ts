import { place } from '../place';
import type { Nutrient } from './nutrient';

export const minerals: Record<string, Nutrient> = {
  钙: {
    englishName: 'Calcium',
    description:
      '身体里的钙有 99% 在骨骼和牙齿中，其余的维持心跳和肌肉收缩。骨量在三十岁左右达到顶峰，此前存得越多，老了以后越从容。',
    foods: '牛奶、酸奶、北豆腐、小油菜、芝麻酱、虾皮',
    reason: '你的身体感受血钙的“刻度”略有不同，容易多排出一些钙。',
    advice: '每天一杯半到两杯牛奶或酸奶，再加一份豆腐或绿叶菜。',
    places: [place('CASR', 'rs1801725', 3, 'GG GT TT'), place('VDR', 'rs1544410', 12, 'CC CT TT')],
    article: [
      '骨头汤补钙吗',
      'milk',
      '骨头里的钙几乎不溶于水，一碗骨头汤的钙还不到一口牛奶多，脂肪却不少。牛奶、豆腐和小油菜才是可靠的来源，再加上维生素 D 和跑跳这样的运动，钙才会留在骨头里。',
    ],
    references: [
      [
        'Kapur K 等. ',
        'Genome-wide meta-analysis for serum calcium identifies significantly associated SNPs near the calcium-sensing receptor (CASR) gene. ',
        'PLoS Genetics, 2010, 6: e1001035.',
      ],
    ],
  },
  铁: {
    englishName: 'Iron',
    description:
      '铁是血红蛋白的核心，负责把氧送到全身。缺铁时容易疲倦、怕冷、脸色苍白。女性因为月经，需要的铁比男性多。',
    foods: '牛肉、鸭血、猪肝、蛤蜊、黑木耳、菠菜',
    reason: '你的身体较多地抑制了铁的吸收。',
    advice: '每周吃两到三次红肉，吃植物性食物时搭配富含维生素 C 的水果。',
    places: [place('TMPRSS6', 'rs855791', 22, 'GG AG AA'), place('TF', 'rs3811647', 3, 'GG AG AA')],
    article: [
      '红枣补血吗',
      'meal',
      '100 克干枣只含 2 毫克左右的铁，而且不易吸收。真正有效的是红肉、动物血和肝脏。饭后一小时内不喝浓茶和咖啡，它们会妨碍铁的吸收。怀疑贫血时请先查血，不要自行补铁。',
    ],
    references: [
      [
        'Benyamin B 等. ',
        'Common variants in TMPRSS6 are associated with iron status and erythrocyte volume. ',
        'Nature Genetics, 2009, 41: 1173-1175.',
      ],
    ],
  },
  锌: {
    englishName: 'Zinc',
    description: '锌参与三百多种酶的工作，帮助伤口愈合、维持味觉和免疫力，也是孩子长高所需要的。',
    foods: '生蚝、牛肉、南瓜子、腰果、鸡蛋、燕麦',
    reason: '你的红细胞储存锌的方式略有不同，血液中的水平可能偏低。',
    advice: '每周吃两次贝类或瘦牛肉，零食换成一小把南瓜子。',
    places: [place('CA1', 'rs1532423', 8, 'AA AG GG')],
    references: [
      [
        'Evans DM 等. ',
        'Genome-wide association study identifies loci affecting blood copper, selenium and zinc. ',
        'Human Molecular Genetics, 2013, 22: 3998-4006.',
      ],
    ],
  },
  硒: {
    englishName: 'Selenium',
    description:
      '硒是几种抗氧化酶的组成部分，也参与甲状腺激素的活化。食物中的含量取决于当地的土壤，中国有一条从东北到西南的低硒地带。',
    foods: '巴西坚果、金枪鱼、虾、鸡蛋、香菇、猪肾',
    reason: '你血液中硒的水平可能略低于饮食相同的人。',
    advice: '每周吃两次海产品。硒的安全范围较窄，请不要自行服用高剂量补充剂。',
    places: [place('DMGDH', 'rs17823744', 5, 'GG AG AA')],
    article: [
      '一天一颗坚果',
      'meal',
      '一颗巴西坚果约含 60 到 90 微克硒，已经超过成年人一天的推荐量。吃多了反而会掉头发、指甲变脆，所以一天一颗就好。',
    ],
    references: [
      [
        'Evans DM 等. ',
        'Genome-wide association study identifies loci affecting blood copper, selenium and zinc. ',
        'Human Molecular Genetics, 2013, 22: 3998-4006.',
      ],
    ],
  },
  镁: {
    englishName: 'Magnesium',
    description:
      '镁帮助肌肉和神经放松，参与能量的产生，也是骨骼的一部分。精加工的粮食会损失大部分镁，所以只吃白米白面的人常常不足。',
    foods: '南瓜子、黑豆、糙米、菠菜、香蕉、黑巧克力',
    reason: '你的肾脏回收镁的能力较弱。',
    advice: '把三分之一的主食换成糙米、燕麦或杂豆。',
    places: [
      place('TRPM6', 'rs11144134', 9, 'TT CT CC'),
      place('MUC1', 'rs4072037', 1, 'TT CT CC'),
    ],
    article: [
      '小腿抽筋就是缺钙吗',
      'runner',
      '不一定。疲劳、受凉、出汗多、缺镁都可能引起抽筋。运动前后拉伸小腿，出汗多时补充水和少量盐，比盲目补钙更有用。经常抽筋请看医生。',
    ],
    references: [
      [
        'Meyer TE 等. ',
        'Genome-wide association studies of serum magnesium, potassium, and sodium concentrations identify six loci influencing serum magnesium levels. ',
        'PLoS Genetics, 2010, 6: e1001045.',
      ],
    ],
  },
  'Omega-3 脂肪酸': {
    englishName: 'Omega-3 Fatty Acids',
    description:
      'Omega-3 是身体不能自己合成的脂肪酸，对大脑、视网膜和心血管都很重要。鱼油中的 EPA 和 DHA 可以直接使用，亚麻籽和核桃中的则要先在体内转化。',
    foods: '三文鱼、鲭鱼、秋刀鱼、核桃、亚麻籽、紫苏油',
    reason: '你把植物中的 Omega-3 转化为 EPA 和 DHA 的能力较弱。',
    advice: '每周吃两次多脂的海鱼；不吃鱼的话，可以选择藻油。',
    places: [
      place('FADS1', 'rs174546', 11, 'CC CT TT'),
      place('ELOVL2', 'rs2236212', 6, 'CC CG GG'),
    ],
    article: [
      '哪些鱼最值得吃',
      'meal',
      '三文鱼、鲭鱼、秋刀鱼和带鱼含量高，汞又较少。清蒸或烤比油炸好。每次一个手掌大小的一块，每周两次，就达到推荐量了。',
    ],
    references: [
      [
        'Lemaitre RN 等. ',
        'Genetic loci associated with plasma phospholipid n-3 fatty acids: a meta-analysis of genome-wide association studies from the CHARGE Consortium. ',
        'PLoS Genetics, 2011, 7: e1002193.',
      ],
    ],
  },
  膳食纤维: {
    englishName: 'Dietary Fiber',
    description:
      '膳食纤维不能被消化，却是肠道细菌的食物。它使血糖升得更慢、让人更有饱腹感，也帮助排便。中国成年人平均每天只吃到推荐量的一半。',
    foods: '燕麦、红豆、梨、西兰花、魔芋、全麦面包',
    reason: '与你基因型相同的人，饭后血糖更容易升高，更能从膳食纤维中受益。',
    advice: '每天 25 到 30 克：一碗杂粮饭、一斤蔬菜和两个水果就能达到。',
    places: [place('TCF7L2', 'rs12255372', 10, 'GG GT TT')],
    references: [
      [
        'Hindy G 等. ',
        'Role of TCF7L2 risk variant and dietary fibre intake on incident type 2 diabetes. ',
        'Diabetologia, 2012, 55: 2646-2654.',
      ],
    ],
  },
};
