import { place } from '../place';
import type { Trait } from './trait';

export const looks: Record<string, Trait> = {
  双眼皮: {
    englishName: 'Double Eyelid',
    description:
      '上眼睑有没有一道皱褶，决定了单眼皮和双眼皮。东亚人中两者各占一半左右。它由多个基因共同影响，所以父母都是单眼皮，孩子也可能是双眼皮；年龄增长、体重变化也会使皱褶出现或变浅。',
    outcomes: [
      ['更可能是单眼皮', 54, '你的基因型在单眼皮的人中更常见。'],
      ['更可能是双眼皮', 46, '你的基因型在双眼皮的人中更常见。'],
    ],
    places: [place('EMX2', 'rs12570134', 10, 'GG AG')],
    article: [
      '眼皮上的皱褶从哪里来',
      'eyesight',
      '睁眼时，提起眼睑的肌肉会拉动皮肤。如果肌腱有一部分伸到皮下，皮肤就会在那里折起来，形成双眼皮。脂肪较厚或肌腱附着的位置较低，皱褶便看不出来。',
    ],
    references: [
      [
        'Endo C 等. ',
        'Genome-wide association study in Japanese females identifies fifteen novel skin-related trait associations. ',
        'Scientific Reports, 2018, 8: 8974.',
      ],
    ],
  },
  卷发: {
    englishName: 'Hair Curl',
    description:
      '头发的弯直取决于毛囊的形状：圆的毛囊长出直发，扁的毛囊长出卷发。东亚人的头发大多又直又粗，这与三万多年前出现的一个基因变化有关。',
    outcomes: [
      ['直发', 86, '你的毛囊形状多半较圆，头发自然垂直。'],
      [
        '自然卷的可能较大',
        14,
        '你的头发可能带有自然的弯曲，潮湿的天气里更明显。',
        '洗后用宽齿梳轻轻梳开，少用高温吹干，能减少毛躁。',
      ],
    ],
    places: [place('TCHH', 'rs11803731', 1, 'AA AT')],
    article: [
      '为什么雨天头发更卷',
      'hair',
      '头发里的角蛋白靠氢键保持形状。空气潮湿时，水分子会打断一部分氢键，头发便回到它天生的弧度。烫发和拉直也是同样的道理，只是改变了更牢固的化学键。',
    ],
    references: [
      [
        'Medland SE 等. ',
        'Common variants in the trichohyalin gene are associated with straight hair in Europeans. ',
        'American Journal of Human Genetics, 2009, 85: 750-755.',
      ],
    ],
  },
  发际线: {
    englishName: "Widow's Peak",
    description:
      '有些人前额正中的头发向下形成一个尖，俗称“美人尖”；另一些人的发际线比较平。它只是外貌上的差别，与健康无关。',
    outcomes: [
      ['发际线较平', 72, '你的基因型在发际线较平的人中更常见。'],
      ['更可能有美人尖', 28, '你的基因型在有美人尖的人中更常见。'],
    ],
    places: [place('PAX3', 'rs2218065', 2, 'GG AG')],
    references: [
      [
        'Adhikari K 等. ',
        'A genome-wide association scan in admixed Latin Americans identifies loci influencing facial and scalp hair features. ',
        'Nature Communications, 2016, 7: 10815.',
      ],
    ],
  },
  酒窝: {
    englishName: 'Dimples',
    description:
      '笑起来脸颊上的小凹陷，是面部的一块肌肉分成了两束、皮肤附着在中间形成的。它有明显的家族聚集，但不是由单一基因决定。',
    outcomes: [
      ['没有酒窝的可能较大', 80, '你的基因型在没有酒窝的人中更常见。'],
      ['更可能有酒窝', 20, '你的基因型在有酒窝的人中更常见，笑一笑照照镜子吧。'],
    ],
    places: [place('DCHS2', 'rs2045323', 4, 'GG AG')],
    references: [
      [
        'Adhikari K 等. ',
        'A genome-wide association scan implicates DCHS2, RUNX2, GLI3, PAX1 and EDAR in human facial variation. ',
        'Nature Communications, 2016, 7: 11616.',
      ],
    ],
  },
  雀斑: {
    englishName: 'Freckles',
    description:
      '雀斑是皮肤上色素较多的小点，常在儿童时期出现，夏天加深、冬天变淡。它对健康没有影响，但说明皮肤对阳光比较敏感。',
    outcomes: [
      ['不易长雀斑', 69, '你的皮肤中色素分布较为均匀。', '防晒依然值得坚持，它能延缓皮肤老化。'],
      [
        '容易长雀斑',
        31,
        '晒太阳后，你的皮肤更容易出现色素小点。',
        '出门前涂防晒霜，戴宽边的帽子，雀斑会浅很多。',
      ],
    ],
    places: [place('BNC2', 'rs2153271', 9, 'CC CT'), place('MC1R', 'rs885479', 16, 'AA AG')],
    article: [
      '阳光怎样留下痕迹',
      'sunlight',
      '紫外线促使黑素细胞制造色素，好保护细胞里的 DNA。在容易长雀斑的人身上，这些细胞的活跃程度不一样，色素便聚成小点。上午十点到下午四点的阳光最强，这段时间请多找阴凉。',
    ],
    references: [
      [
        'Eriksson N 等. ',
        'Web-based, participant-driven studies yield novel genetic associations for common traits. ',
        'PLoS Genetics, 2010, 6: e1000993.',
      ],
    ],
  },
  头发粗细: {
    englishName: 'Hair Thickness',
    description:
      '一根头发的直径在 0.05 到 0.1 毫米之间。东亚人的头发平均比欧洲人粗三成，这主要归因于 EDAR 基因上的一个变化，它同时影响汗腺的数量和门齿的形状。',
    outcomes: [
      ['头发较粗', 88, '你携带使头发变粗的基因型，发丝通常较硬、较有支撑。'],
      [
        '头发较细',
        12,
        '你的发丝可能较细，也更柔软。',
        '选择清爽的洗发水，少用厚重的护发产品，头发会显得更蓬松。',
      ],
    ],
    places: [place('EDAR', 'rs3827760', 2, 'GG AG')],
    article: [
      '三万年前的一次变化',
      'dna',
      '研究者推测，EDAR 的这个变化约三万年前出现在今天的中国中部。携带它的人汗腺较多，在湿热的夏天更容易散热，于是它一代代留了下来，粗而直的头发也随之成为多数。',
    ],
    references: [
      [
        'Fujimoto A 等. ',
        'A scan for genetic determinants of human hair morphology: EDAR is associated with Asian hair thickness. ',
        'Human Molecular Genetics, 2008, 17: 835-843.',
      ],
      [
        'Kamberov YG 等. ',
        'Modeling recent human evolution in mice by expression of a selected EDAR variant. ',
        'Cell, 2013, 152: 691-702.',
      ],
    ],
  },
  脱发倾向: {
    englishName: 'Hair Loss',
    description:
      '最常见的脱发受雄激素影响，多从额角或头顶开始，男性比女性明显。遗传的作用约占八成，但开始的早晚和速度也与压力、睡眠和营养有关。',
    outcomes: [
      ['脱发可能一般', 76, '你的遗传倾向与多数人相近。', '每天掉五十到一百根头发是正常的更替。'],
      [
        '脱发可能较高',
        24,
        '你的基因型在较早脱发的人中更常见。',
        '发现头发明显变细、变少时，尽早看皮肤科，早期的治疗效果最好。',
      ],
    ],
    places: [place('PAX1', 'rs2180439', 20, 'CC CT'), place('HDAC9', 'rs2073963', 7, 'TT GT')],
    article: [
      '掉头发，什么时候该在意',
      'hair',
      '一根头发平均生长三到五年，然后休息、脱落，再长出新的。如果额角明显后退、头顶能看见头皮，或每天掉发超过一百根并持续几周，就值得请医生看一看。甲状腺疾病和缺铁也会引起脱发，它们都能治好。',
    ],
    references: [
      [
        'Hillmer AM 等. ',
        'Susceptibility variants for male-pattern baldness on chromosome 20p11. ',
        'Nature Genetics, 2008, 40: 1279-1281.',
      ],
      [
        'Brockschmidt FF 等. ',
        'Susceptibility variants on chromosome 7p21.1 suggest HDAC9 as a new candidate gene for male-pattern baldness. ',
        'British Journal of Dermatology, 2011, 165: 1293-1302.',
      ],
    ],
  },
};
