import type { World } from '../../world';
import type { Account } from '../accounts';
import { picture } from '../pictures';

/** Reports that their owner has not opened yet. */
const newReports = ['102-2024-0001'];
const upgradedReports = ['102-2024-0001', '106-2024-0001'];

export const greetingMark = ({ id }: Account, barcode: string, what: 'first-view' | 'upgrade') =>
  `${id} ${barcode} ${what}`;

/** What greets the reader of a report before its home; part of the home's own reply. */
export const greetingsOf = (world: World, account: Account, barcode: string) => {
  const isDue = (barcodes: string[], what: 'first-view' | 'upgrade') =>
    barcodes.includes(barcode) && !world.marks.has(greetingMark(account, barcode, what));
  return {
    firstViewReport: isDue(newReports, 'first-view'),
    upgradeFirstGuideImg: isDue(upgradedReports, 'upgrade') ? picture('greeting/upgrade') : null,
  };
};

const card = (name: string, title: string) => ({
  name: title,
  imgPath: picture(`greeting/${name}`),
  posterImgPath: picture(`poster/${name}`),
});

export const greetingCards = {
  firstCard: card('first', '你的基因报告'),
  cards: [card('health', '健康风险'), card('traits', '独特的自己'), card('origin', '祖先的路')],
  lastCard: card('last', '准备好了吗'),
};
