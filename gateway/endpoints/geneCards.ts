import { geneCardsOf } from '../data/report/geneCards';
import type { Family } from '../family';
import { fields } from '../reply';

/** What is remarkable in a person's genes. */
const geneCards: Family = ({ get, put, world }) => {
  const read = new Set<string>();

  get('/v6/report/bright-cards', ({ account, query }) => {
    const { barcode } = fields(query, { barcode: 'string' });
    const { product, stage } = world.kitFor(account, barcode);
    if (product !== 'genetic' || stage !== 'reported') return { list: [] };
    const list = geneCardsOf(barcode).map((card, index) => ({
      ...card,
      // The later ones came out long ago.
      unread: index < 2 && !read.has(`${barcode} ${card.itemId}`),
    }));
    return { list };
  });

  put('/v7/report/bright_cards/read', ({ account, query }) => {
    const { barcode, item_id } = fields(query, { barcode: 'string', item_id: 'string' });
    world.kitFor(account, barcode);
    read.add(`${barcode} ${item_id}`);
  });
};

export default geneCards;
