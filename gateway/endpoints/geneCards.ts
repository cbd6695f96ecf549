import { scene } from '../data/pictures';
import type { Family } from '../family';
import { fields } from '../reply';

const card = (
  itemId: string,
  name: string,
  result: string,
  topic: Parameters<typeof scene>[0],
) => ({
  id: `card-${itemId}`,
  itemId,
  displayType: 'report',
  name,
  hasResultData: true,
  result: { name: result },
  image: scene(topic, 'tall'),
  unread: true,
});

const cards = [
  card('endurance', '天生耐力型选手', '耐力出众', 'hike'),
  card('caffeine', '咖啡快手', '咖啡因代谢快', 'reading'),
  card('sleep', '深度睡眠者', '睡得更沉', 'sleep'),
];

/** What is remarkable in a person's genes. */
const geneCards: Family = ({ get, world }) => {
  get('/v6/report/bright-cards', ({ account, query }) => {
    const { barcode } = fields(query, { barcode: 'string' });
    const kit = world.kits.find((one) => one.barcode === barcode);
    const owner = world.persons.find(({ id }) => id === kit?.personId);
    if (owner?.userId !== 'example') world.kitFor(account, barcode);
    const hasCards = kit?.product === 'genetic' && kit.stage === 'reported';
    return { list: hasCards ? cards : [] };
  });
};

export default geneCards;
