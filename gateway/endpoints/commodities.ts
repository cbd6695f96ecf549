import { commodities } from '../data/commodities';
import type { Family } from '../family';
import { fields } from '../reply';

const family: Family = ({ post }) => {
  post(
    '/v1/order_ds/commodities/detail_info/_filter_by_tag_or_id',
    ({ body }) => {
      const { tagOrIds } = fields(body, { tagOrIds: 'list' });
      return {
        list: commodities.filter(
          ({ id, commodityTag }) => tagOrIds.includes(id) || tagOrIds.includes(commodityTag),
        ),
      };
    },
    { open: true },
  );
};

export default family;
