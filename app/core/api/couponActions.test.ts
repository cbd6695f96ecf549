import { toastService } from '@/core/overlays/toastService';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import {
  addCoupon,
  fetchAvailableCoupon,
  fetchCouponRecommendation,
  updateCouponList,
} from './couponActions';

const { dispatch, getState } = stateStore;
const marks = () =>
  getState().coupon.list.map(({ couponId, isSelected, isUseable }) => [
    couponId,
    isSelected,
    isUseable,
  ]);

it('binds coupons, marks those that suit an order, and keeps what can be used again', async () => {
  const service = fakeService();
  const bind = (couponId: string, usageType: number, amount?: number) => {
    service.answer = () => ({ body: { code: 0, data: { couponId, usageType, usageMoney: 100 } } });
    return dispatch(addCoupon(`code ${couponId}`, amount));
  };
  expect(await bind('a', 0)).toBe(0);
  await bind('b', 0, 99);
  await bind('c', 1, 100);
  expect(service.last.url.pathname).toBe('/v3/coupons/binding/code%20c');
  expect(marks()).toEqual([
    ['a', false, false],
    ['b', false, false],
    ['c', false, true],
  ]);

  service.answer = () => ({ status: 400, body: { code: 3001, message: '兑换码无效' } });
  const show = jest.spyOn(toastService, 'show').mockReturnValue(undefined as never);
  expect(await dispatch(addCoupon('x'))).toBe(3001);
  expect(show).toHaveBeenCalledWith({ type: 'warn', message: '兑换码无效' });

  const order = { productId: 'std_v5', productNum: 1 };
  service.answer = () => ({ body: { code: 0, data: { availableIds: ['a', 'b'] } } });
  await dispatch(fetchAvailableCoupon({ ...order, selectIds: ['b'], barcode: 'k' }));
  expect(JSON.parse(service.last.body!)).toEqual({ ...order, selectIds: ['b'], barcode: ['k'] });
  expect(marks()).toEqual([
    ['a', false, true],
    ['b', true, true],
    ['c', false, false],
  ]);

  service.answer = () => ({ body: { code: 0, data: { recommendIds: ['a'] } } });
  await dispatch(fetchCouponRecommendation(order));
  expect(JSON.parse(service.last.body!).barcode).toEqual([]);
  expect(marks()[0]).toEqual(['a', true, true]);

  dispatch(updateCouponList(['a', 'c']));
  expect(marks()).toEqual([
    ['b', false, false],
    ['c', false, false],
  ]);
});
