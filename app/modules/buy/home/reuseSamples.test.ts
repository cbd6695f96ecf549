import { fetchReuseSampleAvailable, getCommoditiesDetail } from '@/core/api/shop';
import { fetchVariants, offerStoredSamples } from './reuseSamples';

jest.mock('@/core/api/shop');

const available = jest.mocked(fetchReuseSampleAvailable);
const details = jest.mocked(getCommoditiesDetail);

const cards = [
  { type: 'STANDARD', title: '标准版' },
  {
    type: 'COMMODITIES',
    commodityModules: [
      { category: 'empty' },
      {
        category: 'all',
        commodities: [
          { commodityId: '1', commodityTag: 'NGS' },
          { commodityId: '2', commodityTag: 'CVD' },
          { commodityId: '3', commodityTag: 'hp' },
        ],
      },
    ],
  },
];

const getIds = async () => {
  const [, { commodityModules }] = offerStoredSamples(cards, await fetchVariants());
  return commodityModules?.[1].commodities?.map(({ commodityId }) => commodityId);
};

beforeEach(() => {
  available.mockResolvedValue({ code: 0, data: { NGS: true, CVD: true, y_full: false } });
});

it('offers what needs no new sample where there is such a variant', async () => {
  details.mockResolvedValue({
    code: 0,
    data: { list: [{ id: '9', commodityTag: 'ngs_x', skuInfos: [] }] },
  });
  expect(await getIds()).toEqual(['9', '2', '3']);
  expect(details).toHaveBeenCalledWith(['ngs_x', 'cvd_x']);
});

it('leaves the shop as it is when the variants can’t be had', async () => {
  details.mockRejectedValue({ errorCode: 5000 });
  expect(await getIds()).toEqual(['1', '2', '3']);
  available.mockResolvedValue({ code: 0, data: null as never });
  expect(await getIds()).toEqual(['1', '2', '3']);
});
