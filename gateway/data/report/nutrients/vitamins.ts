import { place } from '../place';
import type { Nutrient } from './nutrient';

export const vitamins: Record<string, Nutrient> = {
  '维生素 A': {
    englishName: 'Vitamin A',
    description:
      '维生素 A 保护视力，尤其是在暗处看东西的能力，也维持皮肤和黏膜的健康。动物性食物直接提供它，橙黄色和深绿色蔬菜提供的是胡萝卜素，要在体内转化才能使用。',
    foods: '猪肝、鸡蛋、胡萝卜、南瓜、菠菜、芒果',
    reason: '你把胡萝卜素转化为维生素 A 的能力较弱。',
    advice: '除了橙黄色蔬菜，每周吃一到两次鸡蛋或少量动物肝脏。',
    places: [
      place('BCO1', 'rs12934922', 16, 'AA AT TT'),
      place('BCO1', 'rs7501331', 16, 'CC CT TT'),
    ],
    article: [
      '胡萝卜要和油一起吃',
      'carrot',
      '胡萝卜素溶于油，不溶于水。加一点油炒熟，或和鸡蛋、坚果一起吃，吸收能提高数倍。不要自行服用高剂量的维生素 A，它会在肝脏中积累，孕期尤其要避免。',
    ],
    references: [
      [
        'Leung WC 等. ',
        "Two common single nucleotide polymorphisms in the gene encoding β-carotene 15,15'-monoxygenase alter β-carotene metabolism in female volunteers. ",
        'FASEB Journal, 2009, 23: 1041-1053.',
      ],
    ],
  },
  '维生素 B6': {
    englishName: 'Vitamin B6',
    description:
      '维生素 B6 参与蛋白质的代谢，也帮助制造血红蛋白和传递神经信号的物质。它存在于多种食物中，饮食均衡的人很少缺乏。',
    foods: '鸡胸肉、三文鱼、香蕉、土豆、鹰嘴豆、开心果',
    reason: '你清除维生素 B6 的速度较快，血液中的水平可能偏低。',
    advice: '每天吃一份鱼或禽肉，主食里加一些土豆和豆类。',
    places: [place('NBPF3', 'rs4654748', 1, 'TT CT CC')],
    references: [
      [
        'Tanaka T 等. ',
        'Genome-wide association study of vitamin B6, vitamin B12, folate, and homocysteine blood concentrations. ',
        'American Journal of Human Genetics, 2009, 84: 477-482.',
      ],
    ],
  },
  '维生素 B12': {
    englishName: 'Vitamin B12',
    description:
      '维生素 B12 是制造红细胞和保护神经所必需的。它几乎只存在于动物性食物中，长期素食的人和胃酸减少的老年人容易缺乏。',
    foods: '蛤蜊、牛肉、三文鱼、牛奶、鸡蛋、酸奶',
    reason: '你肠道中帮助吸收维生素 B12 的环境略有不同，血液中的水平可能偏低。',
    advice: '每天吃一份奶制品或鸡蛋；吃素的话，请选择强化食品或补充剂。',
    places: [
      place('FUT2', 'rs1047781', 19, 'AA AT TT'),
      place('CUBN', 'rs1801222', 10, 'GG AG AA'),
    ],
    article: [
      '吃素的人怎样补足 B12',
      'meal',
      '海带、紫菜和发酵豆制品中的多半是身体用不上的同类物，不能代替 B12。早餐麦片、植物奶中有强化的产品，购买时看一看营养成分表。手脚发麻、容易疲倦时，请医生查一次血。',
    ],
    references: [
      [
        'Hazra A 等. ',
        'Common variants of FUT2 are associated with plasma vitamin B12 levels. ',
        'Nature Genetics, 2008, 40: 1160-1162.',
      ],
    ],
  },
  '维生素 C': {
    englishName: 'Vitamin C',
    description:
      '维生素 C 帮助合成胶原蛋白，促进铁的吸收，也是一种抗氧化物质。人体自己不能合成，也不能储存太多，需要每天从蔬菜水果中获得。',
    foods: '彩椒、猕猴桃、鲜枣、草莓、西兰花、橙子',
    reason: '你的肠道和肾脏回收维生素 C 的能力较弱。',
    advice: '每天吃半斤水果、一斤蔬菜，其中有一样是生吃的。',
    places: [
      place('SLC23A1', 'rs33972313', 5, 'CC CT TT'),
      place('GSTP1', 'rs1695', 11, 'AA AG GG'),
    ],
    article: [
      '别让维生素 C 溜走',
      'meal',
      '它怕热、怕水、怕久放。蔬菜先洗后切，大火快炒，汤汁一起吃。一个猕猴桃就够一天的需要，不必依靠泡腾片。',
    ],
    references: [
      [
        'Timpson NJ 等. ',
        'Genetic variation at the SLC23A1 locus is associated with circulating concentrations of L-ascorbic acid (vitamin C): evidence from 5 independent studies with >15,000 participants. ',
        'American Journal of Clinical Nutrition, 2010, 92: 375-382.',
      ],
    ],
  },
  '维生素 D': {
    englishName: 'Vitamin D',
    description:
      '维生素 D 帮助身体吸收钙，使骨骼坚固，也参与免疫调节。它大部分由皮肤在阳光下合成，食物中的来源很少，所以久坐室内的人普遍偏低。',
    foods: '三文鱼、沙丁鱼、蛋黄、强化牛奶、晒过的香菇',
    reason: '你运送和活化维生素 D 的能力较弱，同样晒太阳，血液中的水平较低。',
    advice: '每天露出手臂晒十五分钟太阳；冬天可以请医生查一次，再决定是否补充。',
    places: [
      place('GC', 'rs2282679', 4, 'TT GT GG'),
      place('CYP2R1', 'rs10741657', 11, 'AA AG GG'),
    ],
    article: [
      '隔着玻璃晒太阳有用吗',
      'sunlight',
      '没有。合成维生素 D 所需的紫外线会被玻璃挡住。夏天上午十点前或下午四点后，在户外走一走就够了；皮肤开始发红之前请回到阴凉处。',
    ],
    references: [
      [
        'Wang TJ 等. ',
        'Common genetic determinants of vitamin D insufficiency: a genome-wide association study. ',
        'Lancet, 2010, 376: 180-188.',
      ],
    ],
  },
  '维生素 E': {
    englishName: 'Vitamin E',
    description:
      '维生素 E 保护细胞膜不被氧化。它溶于油，植物油、坚果和种子是最好的来源，健康的成年人很少缺乏。',
    foods: '葵花籽、杏仁、榛子、葵花籽油、牛油果、菠菜',
    reason: '你的血脂运送维生素 E 的方式略有不同，血液中的水平可能偏低。',
    advice: '每天吃一小把原味坚果，大约 10 克。',
    places: [place('APOA5', 'rs964184', 11, 'GG CG CC')],
    references: [
      [
        'Major JM 等. ',
        'Genome-wide association study identifies common variants associated with circulating vitamin E levels. ',
        'Human Molecular Genetics, 2011, 20: 3876-3883.',
      ],
    ],
  },
  叶酸: {
    englishName: 'Folate',
    description:
      '叶酸是制造 DNA 和红细胞所需的维生素，也帮助降低血液中的同型半胱氨酸。准备怀孕和怀孕早期的女性需要得更多，它能大大减少胎儿神经管畸形。',
    foods: '菠菜、芦笋、毛豆、鸡肝、橙子、花生',
    reason: '你把叶酸转化为可用形式的酶活性较低。',
    advice: '每天吃一份深绿色叶菜；准备怀孕时，请在医生指导下提前三个月补充叶酸。',
    places: [
      place('MTHFR', 'rs1801133', 1, 'GG AG AA'),
      place('MTHFR', 'rs1801131', 1, 'TT GT GG'),
    ],
    article: [
      '绿叶菜怎么做最好',
      'broccoli',
      '叶酸溶于水又怕热，长时间水煮会损失一半以上。快炒、蒸，或焯水十几秒就捞起，能留住更多。',
    ],
    references: [
      [
        'Frosst P 等. ',
        'A candidate genetic risk factor for vascular disease: a common mutation in methylenetetrahydrofolate reductase. ',
        'Nature Genetics, 1995, 10: 111-113.',
      ],
      [
        'Yang B 等. ',
        'Geographical distribution of MTHFR C677T, A1298C and MTRR A66G gene polymorphisms in China. ',
        'PLoS ONE, 2013, 8: e57917.',
      ],
    ],
  },
};
