import { place } from '../place';
import type { Trait } from './trait';

export const senses: Record<string, Trait> = {
  苦味敏感: {
    englishName: 'Bitter Taste',
    description:
      '舌头上有二十多种苦味受体，其中 TAS2R38 能尝出西兰花、芥菜一类蔬菜里的苦。对祖先来说，苦味往往意味着有毒，尝得出来是一种保护。',
    outcomes: [
      [
        '能尝出苦味',
        92,
        '你能尝出十字花科蔬菜里的淡淡苦味。',
        '焯水或加一点蒜和油，苦味会柔和许多，别因此少吃蔬菜。',
      ],
      ['对苦味不敏感', 8, '多数人觉得苦的蔬菜，你可能觉得很清甜。'],
    ],
    places: [place('TAS2R38', 'rs713598', 7, 'GG CC'), place('TAS2R38', 'rs1726866', 7, 'GG AA')],
    article: [
      '孩子不吃西兰花，也许不是挑食',
      'broccoli',
      '孩子的味觉比大人灵敏，同样的基因型，他们觉得更苦。一种新的蔬菜往往要尝试十次以上才会被接受。切小、焯水、和喜欢的食物一起吃，都比劝说更有用。',
    ],
    references: [
      [
        'Kim UK 等. ',
        'Positional cloning of the human quantitative trait locus underlying taste sensitivity to phenylthiocarbamide. ',
        'Science, 2003, 299: 1221-1225.',
      ],
    ],
  },
  香菜喜好: {
    englishName: 'Cilantro Taste',
    description:
      '香菜的香气来自几种醛类物质，其中一些也出现在肥皂里。有的人嗅觉受体对它们特别敏感，于是“清香”成了“肥皂味”。',
    outcomes: [
      ['不讨厌香菜', 83, '对你来说，香菜多半是一种清新的香气。'],
      [
        '可能觉得香菜有肥皂味',
        17,
        '你的嗅觉受体对香菜中的醛类更敏感。',
        '把香菜切碎或捣成酱，酶会分解一部分醛，味道就温和了。',
      ],
    ],
    places: [place('OR6A2', 'rs72921001', 11, 'CC AC')],
    article: [
      '喜欢和讨厌之间',
      'meal',
      '基因只解释了一小部分差别。在常吃香菜的地方，讨厌它的人要少得多：熟悉的味道会慢慢变成喜欢的味道。',
    ],
    references: [
      [
        'Eriksson N 等. ',
        'A genetic variant near olfactory receptor genes influences cilantro preference. ',
        'Flavour, 2012, 1: 22.',
      ],
    ],
  },
  甜味偏好: {
    englishName: 'Sweet Preference',
    description:
      '吃下糖以后，肝脏会分泌一种名叫 FGF21 的激素，告诉大脑“甜的够了”。这个信号较弱的人，更容易再来一块。',
    outcomes: [
      ['对甜味一般喜欢', 62, '你对甜食的喜好与多数人相近。'],
      [
        '更爱吃甜食',
        38,
        '你对甜味的满足来得较慢，容易多吃。',
        '把甜食放在饭后而不是两餐之间，用水果代替一部分点心。',
      ],
    ],
    places: [place('FGF21', 'rs838133', 19, 'GG AG')],
    article: [
      '一天可以吃多少糖',
      'cake',
      '添加糖每天最好不超过 25 克，大约六块方糖。一瓶 500 毫升的可乐就有 50 多克。先从饮料开始减，是最不费力的一步。',
    ],
    references: [
      [
        'Søberg S 等. ',
        'FGF21 is a sugar-induced hormone associated with sweet intake and preference in humans. ',
        'Cell Metabolism, 2017, 25: 1045-1053.',
      ],
    ],
  },
  嗅觉敏感: {
    englishName: 'Smell Sensitivity',
    description:
      '人有约四百种嗅觉受体，每个人都有几种不起作用，所以没有两个人闻到的世界完全一样。这里检测的是对紫罗兰花香的敏感程度，它也出现在许多食物和香水里。',
    outcomes: [
      ['嗅觉一般', 67, '对这一类花香，你的感受与多数人相近。'],
      ['嗅觉更灵敏', 33, '很淡的花香你也能闻到，可能不喜欢浓重的香水。'],
    ],
    places: [place('OR5A1', 'rs6591536', 11, 'AA AG')],
    references: [
      [
        'Jaeger SR 等. ',
        'A Mendelian trait for olfactory sensitivity affects odor experience and food selection. ',
        'Current Biology, 2013, 23: 1601-1605.',
      ],
    ],
  },
  绝对音感: {
    englishName: 'Absolute Pitch',
    description:
      '不借助参照就能说出一个音的高低，这种能力一千人中不到一人真正拥有。它既需要遗传的基础，也需要在七岁以前接受音乐训练。',
    outcomes: [
      ['没有绝对音感的可能较大', 96, '你和多数人一样，靠音与音之间的距离来认识旋律。'],
      [
        '更可能有绝对音感',
        4,
        '你携带的基因型在有绝对音感的家族中更常见。',
        '成年后仍可以练习听音，它会让你更能享受音乐。',
      ],
    ],
    places: [place('ADCY8', 'rs3057', 8, 'CC CT')],
    article: [
      '耳朵也需要早早开始',
      'hearing',
      '说汉语这样有声调的语言的人，拥有绝对音感的比例更高：从学说话起，就在分辨音的高低。即使没有绝对音感，相对音感也能通过练习大大提高，而它对演奏更重要。',
    ],
    references: [
      [
        'Theusch E 等. ',
        'Genome-wide study of families with absolute pitch reveals linkage to 8q24.21 and locus heterogeneity. ',
        'American Journal of Human Genetics, 2009, 85: 112-119.',
      ],
    ],
  },
};
