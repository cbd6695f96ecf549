import type { World } from '../../world';
import { type CloseUp, cardPicture, picture, scene } from '../pictures';
import { descentOf } from './descent';
import { itemsOf, pick, roll } from './items';
import { relativesByProvince } from './relatives';
import { resultOf } from './results';

interface Face {
  thing: CloseUp;
  color: string;
  /** A title and what there is to say, for each of the trait's results in their order. */
  cards: [title: string, description: string][];
}

const faces: Record<string, Face> = {
  咖啡因代谢: {
    thing: 'coffee',
    color: '#7a4a30',
    cards: [
      [
        '咖啡快手',
        '你的 CYP1A2 基因让肝脏较快地分解咖啡因：一杯咖啡提神来得快，散得也快。下午喝一杯，通常不太影响入睡。',
      ],
      [
        '一杯到天亮',
        '你分解咖啡因较慢，同样一杯咖啡，提神的时间更长，也更容易影响睡眠。想睡得好，最后一杯不妨放在中午以前。',
      ],
    ],
  },
  酒精代谢: {
    thing: 'wine',
    color: '#93334a',
    cards: [
      [
        '喝酒不脸红',
        '你的 ALDH2 基因能较快地分解乙醛，喝酒不容易脸红。这不等于酒量没有上限：酒精对身体的影响取决于喝了多少，能少喝就少喝。',
      ],
      [
        '一杯就脸红',
        '你的 ALDH2 基因带有东亚人群常见的变异，乙醛分解较慢，喝一点就容易脸红。这是身体的提醒：少喝或不喝，是更好的选择。',
      ],
    ],
  },
  乳糖耐受: {
    thing: 'milk',
    color: '#2a6aa8',
    cards: [
      [
        '牛奶慢慢喝',
        '成年以后，你的乳糖酶可能逐渐减少，空腹喝一大杯牛奶容易胀气。少量多次、随餐饮用，或者换成酸奶和奶酪，一样能补钙。',
      ],
      [
        '牛奶自由',
        '你携带让乳糖酶保持活跃的变异，成年以后仍能轻松消化牛奶。这在中国人群中并不多见。',
      ],
    ],
  },
  甜味偏好: {
    thing: 'cake',
    color: '#a8446c',
    cards: [
      ['甜食随缘', '你对甜味的喜好与多数人相近，爱不爱吃甜食，更多取决于从小养成的习惯。'],
      [
        '天生爱甜',
        '你的基因让你更容易被甜味吸引，爱吃甜食不全是意志力的事。把甜点换成水果，解馋又没有负担。',
      ],
    ],
  },
  苦味敏感: {
    thing: 'broccoli',
    color: '#3d7034',
    cards: [
      [
        '苦味侦探',
        '你的 TAS2R38 基因能察觉西兰花、苦瓜里细微的苦味。在远古，这份敏锐帮助祖先避开了有毒的植物。',
      ],
      [
        '不怕苦',
        '你的 TAS2R38 基因对苦味不敏感，别人皱眉的苦瓜和西兰花，你吃起来清清爽爽。多吃蔬菜，你有天生的优势。',
      ],
    ],
  },
  早起倾向: {
    thing: 'owl',
    color: '#434c9a',
    cards: [
      ['作息随和', '你的生物钟不偏早也不偏晚，能适应不同的作息。规律地睡和起，比早睡早起更要紧。'],
      ['晨光型选手', '你的生物钟偏早，清晨头脑最清醒。把要紧的事放在上午，晚上早一点休息。'],
      [
        '深夜更清醒',
        '你的生物钟偏晚，夜里思路更活跃，早起会比别人费劲。早晨多晒太阳，有助于把时钟拨回来一点。',
      ],
    ],
  },
  绝对音感: {
    thing: 'hearing',
    color: '#6451ad',
    cards: [
      [
        '节奏跟着走',
        '你拥有绝对音感的可能较小，和绝大多数人一样靠相对的高低听旋律。唱得准，练习更管用。',
      ],
      [
        '耳朵很灵',
        '你的基因让你更可能拥有绝对音感：不借助参照，就能说出听到的是哪个音。幼年的音乐训练会唤醒它。',
      ],
    ],
  },
  基础代谢: {
    thing: 'strength',
    color: '#a84c1c',
    cards: [
      [
        '平稳燃烧',
        '你静息时消耗的能量与多数人相近。肌肉越多，基础代谢越高，力量训练是最可靠的办法。',
      ],
      [
        '燃脂小火炉',
        '你静息时消耗的能量比多数人略高，坐着也在多燃烧一点。规律吃饭，别让小火炉断了柴。',
      ],
    ],
  },
  卷发: {
    thing: 'hair',
    color: '#6d4c40',
    cards: [
      [
        '天生直发',
        '你的 EDAR 基因带有东亚人群常见的变异，头发又直又粗。这个变异大约出现在三万年前。',
      ],
      ['自来卷', '你的基因让头发更容易弯曲。在东亚人群中，这样的自然卷并不多见。'],
    ],
  },
  疼痛敏感度: {
    thing: 'teeth',
    color: '#2c706b',
    cards: [
      ['痛觉刚刚好', '你对疼痛的感受与多数人相近。疼痛是身体的报警器，不需要硬扛。'],
      ['痛觉灵敏', '你对疼痛比多数人更敏感。看牙或做小手术之前告诉医生，可以提前做好准备。'],
    ],
  },
  雀斑: {
    thing: 'sunlight',
    color: '#96600c',
    cards: [
      ['净白少斑', '你的 MC1R 基因让皮肤不容易长雀斑。防晒仍然要做：紫外线带来的不只是斑点。'],
      ['阳光吻过', '你的 MC1R 基因让皮肤在日晒后更容易长出雀斑。喜欢就留着，不喜欢就记得防晒。'],
    ],
  },
  嗅觉敏感: {
    thing: 'pollen',
    color: '#3f743a',
    cards: [
      ['鼻子随和', '你的嗅觉与多数人相近，能闻到花香，也不会被小小的气味打扰。'],
      [
        '闻香识花',
        '你能分辨更细微的气味，花香、茶香在你这里层次更多。人多的车厢里，戴个口罩会舒服一些。',
      ],
    ],
  },
};

const traitCards = (barcode: string) =>
  Object.entries(faces).flatMap(([trait, { thing, color, cards }]) => {
    const item = itemsOf('trait').find((one) => one.name === trait);
    if (!item) return [];
    const [name, description] = pick(barcode, item.id, cards);
    return {
      id: item.id,
      itemId: item.id,
      type: 'general',
      displayType: 'report',
      module: item.module,
      name,
      itemName: trait,
      description,
      hasResultData: true,
      result: { name: resultOf(barcode, item).text },
      img: picture(`card-head/${thing}`),
      thumbnailImg: cardPicture(thing, name),
      backgroundColor: color,
      deepLinkUrl: `kl://dl/v2/report/trait/detail?module=trait&entryId=${item.id}`,
      ratio: Math.round(roll('everybody', name) * 600 + 50) / 10,
    };
  });

const ancestryCard = (itemId: string, card: { name: string; [field: string]: unknown }) => ({
  id: itemId,
  itemId,
  type: 'general',
  itemName: '祖源分析',
  deepLinkUrl: 'kl://dl/ancestor/home',
  hasResultData: true,
  ...card,
});

const ancestryCards = (barcode: string) => [
  ancestryCard('nation', {
    displayType: 'nation',
    name: '我从哪里来',
    itemName: '祖源成分',
    result: descentOf(barcode),
    thumbnailImg: cardPicture('village', '我从哪里来'),
    backgroundColor: '#2d354b',
  }),
  ancestryCard('relatives', {
    displayType: 'geneDistribution',
    name: '亲缘在这些地方',
    itemName: '基因亲缘',
    description: '在愿意公开的用户中，这些省份里与你共享基因片段的人最多。',
    result: relativesByProvince(barcode),
    thumbnailImg: cardPicture('hike', '亲缘在哪里'),
    backgroundColor: '#1f4f8f',
  }),
  ancestryCard('0', {
    displayType: 'ancestry',
    name: '远古迁徙',
    briefDescription: '走出非洲',
    result: '约 6 万年',
    description:
      '你的祖先和所有现代人的祖先一样，从非洲出发，沿着海岸和草原一代一代走来。沿途留下的变异，今天仍写在你的基因里。',
    img: picture('gene-card/journey'),
    thumbnailImg: picture('gene-card/journey'),
    backgroundColor: '#262635',
  }),
  ancestryCard('neanderthal', {
    displayType: 'ancestry',
    name: '远房的远房',
    briefDescription: '尼安德特人基因',
    result: `${(1.6 + roll(barcode, 'neanderthal') * 0.8).toFixed(1)}%`,
    itemName: '尼安德特人基因',
    description:
      '几万年前，现代人与尼安德特人相遇。他们消失了，却有一小部分基因留在我们身上，影响着免疫和肤色。',
    img: scene('hike', 'photo'),
    thumbnailImg: cardPicture('routes', '远房的远房'),
    backgroundColor: '#4f4a3a',
  }),
  ancestryCard('family-trace', {
    displayType: 'familyTrace',
    name: '四代以内的亲人',
    itemName: '基因亲缘',
    description: `有 ${2 + Math.floor(roll(barcode, 'cousins') * 7)} 位用户与你共享很长的基因片段，可能是同一位曾祖辈的后代。他们愿意的话，可以和你聊聊家里的老故事。`,
    img: scene('album', 'photo'),
    thumbnailImg: cardPicture('album', '四代内亲人'),
    backgroundColor: '#7a4a2a',
    hasResultData: false,
  }),
];

const upgradeCard = {
  id: 'card-genome',
  itemId: 'genome',
  type: 'upgrade',
  displayType: 'upgrade',
  name: '更多基因卡',
  title: '还有 42 张卡等你翻开',
  description:
    '升级后，睡眠、音乐天赋、运动恢复等项目会各有一张卡。沿用已保存的样本，无需重新采样。',
  img: '',
  thumbnailImg: '',
  hasResultData: false,
};

export const anniversaryId = 'anniversary_10';

const tiers = {
  sliver: { backgroundColor: '#2c3444', tagFontColor: '#d3deef' },
  golden: { backgroundColor: '#3a2a14', tagFontColor: '#ffd68a' },
  colorful: { backgroundColor: '#2b2450', tagFontColor: '#d5c4ff' },
};
type Tier = keyof typeof tiers;

const anniversaryCard = (barcode: string, createDate: number) => {
  const resultId = pick(barcode, 'tier', Object.keys(tiers) as Tier[]);
  const year = 2017 + Math.floor(roll(barcode, 'first kit') * 6);
  return {
    ...tiers[resultId],
    id: anniversaryId,
    itemId: anniversaryId,
    type: 'general',
    displayType: 'activity',
    name: '十周年纪念卡',
    itemName: '十周年纪念卡',
    hasResultData: true,
    result: { resultId, earliestBindDate: `${year}-06-18 10:00` },
    createDate,
    img: '',
    thumbnailImg: picture(`anniversary/thumb-${resultId}`),
  };
};

/** 林致远 took his card when the anniversary began. */
const firstClaim = { account: 'u1001', barcode: '101-2024-0001', date: Date.parse('2025-05-08') };

export const claimMark = (accountId: string) => `${accountId} ${anniversaryId}`;

const anniversaryCards = (world: World, accountId: string, barcode: string) => {
  const claimed = world.marks.get(claimMark(accountId))?.createTime;
  const date = claimed ?? (barcode === firstClaim.barcode ? firstClaim.date : undefined);
  return date ? [anniversaryCard(barcode, date)] : [];
};

/** What is remarkable in the genes that a report is about. */
export const geneCardsOf = (barcode: string) => {
  const [first, second, ...traits] = traitCards(barcode);
  const [descent, relatives, ...traces] = ancestryCards(barcode);
  return [first, descent, second, relatives, ...traits.slice(0, 4), ...traces, ...traits.slice(4)];
};

export const allCardsOf = (
  world: World,
  accountId: string,
  barcode: string,
  hasGeneReport: boolean,
) => [
  ...anniversaryCards(world, accountId, barcode),
  ...(hasGeneReport ? [...geneCardsOf(barcode), upgradeCard] : []),
];
