import { type CloseUp, cardPicture, picture } from '../pictures';
import { itemsOf, pick, roll } from './items';
import { resultOf } from './results';

/** What each result of a trait is called on its card, in the order of the results. */
const faces: Record<string, [titles: string[], thing: CloseUp, color: string]> = {
  咖啡因代谢: [['咖啡快手', '一杯到天亮'], 'coffee', '#a9714b'],
  酒精代谢: [['海量体质', '一杯就脸红'], 'wine', '#b3475f'],
  乳糖耐受: [['牛奶慢慢喝', '牛奶自由'], 'milk', '#4a8fd0'],
  甜味偏好: [['甜食随缘', '天生爱甜'], 'cake', '#df7aa0'],
  苦味敏感: [['苦味侦探', '不怕苦'], 'broccoli', '#5d9a4b'],
  早起倾向: [['作息随和', '晨光型选手', '深夜更清醒'], 'owl', '#5a64b8'],
  绝对音感: [['节奏跟着走', '耳朵很灵'], 'hearing', '#7b68c4'],
  基础代谢: [['平稳燃烧', '燃脂小火炉'], 'strength', '#d9702f'],
  卷发: [['天生直发', '自来卷'], 'hair', '#8a6a5c'],
  疼痛敏感度: [['不太怕疼', '痛觉灵敏'], 'teeth', '#4d8f8a'],
  雀斑: [['净白少斑', '阳光吻过'], 'sunlight', '#d99a1f'],
  嗅觉敏感: [['鼻子随和', '闻香识花'], 'pollen', '#5f9e55'],
};

/** The last two tell of tests that the person could still take. */
const upgrades = [
  { id: 'card-origin', itemId: '0', name: '远古迁徙', img: picture('wide/routes') },
  { id: 'card-genome', itemId: '0', name: '全基因组', img: '' },
];

export const geneCardsOf = (barcode: string) => [
  ...Object.entries(faces).flatMap(([trait, [titles, thing, backgroundColor]]) => {
    const item = itemsOf('trait').find((one) => one.name === trait);
    if (!item) return [];
    const { id, module } = item;
    const name = pick(barcode, id, titles);
    return {
      id: `card-${id}`,
      itemId: id,
      type: module,
      displayType: 'report',
      name,
      hasResultData: true,
      result: { name: resultOf(barcode, item).text },
      thumbnailImg: cardPicture(thing, name),
      backgroundColor,
      ratio: Math.round(roll('everybody', name) * 600 + 50) / 10,
    };
  }),
  ...upgrades.map((card) => ({
    ...card,
    type: 'upgrade',
    displayType: 'upgrade',
    hasResultData: false,
    thumbnailImg: card.img,
  })),
];
