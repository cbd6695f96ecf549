import type { Family } from '../family';
import { fields } from '../reply';

/** What the guides of the app offer, by tag. */
const commodities = [
  { id: 'c5001', tag: 'y_full', name: '父系祖源全序列检测', price: 99900 },
  { id: 'c5002', tag: 'std_v5_reuse_sample', name: '基因检测 5（沿用样本）', price: 49900 },
];

const family: Family = ({ post }) => {
  post(
    '/v1/order_ds/commodities/detail_info/_filter_by_tag_or_id',
    ({ body }) => {
      const { tagOrIds } = fields(body, { tagOrIds: 'list' });
      return {
        list: commodities.filter(({ id, tag }) => tagOrIds.includes(id) || tagOrIds.includes(tag)),
      };
    },
    { open: true },
  );
};

export default family;
