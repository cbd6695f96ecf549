import { diseaseRecord } from '../../data/report/diseaseRecord';
import { commonRecord, itemFor } from '../../data/report/itemRecord';
import type { Family } from '../../family';
import { fields } from '../../reply';

/** Health risks of the first generation. */
const diseases: Family = ({ get, world }) => {
  get('/v3/report/disease/:id{\\d+}', ({ account, params, query }) => {
    const { barcode } = fields(query, { barcode: 'string' });
    const item = itemFor(world, account, 'disease', { id: params.id, barcode });
    return { ...commonRecord(world, barcode, item.id), ...diseaseRecord(barcode, item) };
  });
};

export default diseases;
