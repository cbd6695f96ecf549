import { toastService } from '@/core/overlays/toastService';
import { allBrandEntry, toggleBrand } from './brands';

const brands = ['a', 'b', 'c', 'd', 'e', 'f'].map((id) => ({ id, name: id }));
const [a, b] = brands;

it('chooses up to five brands, or all of them', () => {
  const show = jest.spyOn(toastService, 'show');
  expect(toggleBrand([allBrandEntry], a)).toEqual([a]);
  expect(toggleBrand([a, b], a)).toEqual([b]);
  const five = brands.slice(0, 5);
  expect(toggleBrand(five.slice(0, 4), five[4])).toEqual(five);
  expect(show).not.toHaveBeenCalled();
  expect(toggleBrand(five, brands[5])).toBe(five);
  expect(show).toHaveBeenCalledWith({ type: 'success', message: '最多可选择5个品牌' });
});
