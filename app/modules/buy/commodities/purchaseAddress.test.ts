import { environment } from '@/core/environment';
import { getPurchaseAddress } from './purchaseAddress';

const extra = 'commodityId=7&name=基因检测&commodityDescPagePicTag=t';

it.each([
  ['/buy/7', `${environment.webUrl}/buy/7?${extra}`],
  ['/buy/7?a=1#top', `${environment.webUrl}/buy/7?a=1&${extra}`],
  ['https://shop.example.com/p?a=1#top', `https://shop.example.com/p?a=1&${extra}`],
  ['https://shop.example.com', `https://shop.example.com?${extra}`],
])('sells at %s', (landPageUrl, address) => {
  const commodity = { commodityId: '7', name: '基因检测', commodityDescPagePicTag: 't' };
  expect(getPurchaseAddress({ ...commodity, landPageUrl })).toBe(address);
});

it('keeps an address whole whatever the commodity is called', () => {
  const { searchParams } = new URL(
    getPurchaseAddress({ commodityId: '7', name: '100% A&B+C #1', landPageUrl: '/buy' }),
  );
  expect([...searchParams.values()]).toEqual(['7', '100% A&B+C #1', '']);
});
