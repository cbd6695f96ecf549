import { createInitialState } from '../initialState';
import type { AppState, Coupon, ServerCoupon } from '../types';
import { sliceReducer } from './sliceReducer';

type CouponId = Coupon['couponId'];

export interface CouponActions {
  UPDATE_COUPON_LIST: { data: { list: ServerCoupon[] } };
  FETCH_RECOMMEND_COUPON_LIST: { recommendIds: CouponId[] };
  FETCH_AVAILABLE_COUPON_LIST: { data: { selectIds: CouponId[]; availableIds: CouponId[] } };
  ADD_COUPON: { coupon: Coupon };
}

export const couponReducer = sliceReducer<AppState['coupon'], CouponActions>(
  () => createInitialState().coupon,
  {
    UPDATE_COUPON_LIST: (_, { data }) => ({
      list: data.list.map((coupon) => ({ ...coupon, isSelected: false, isUseable: false })),
    }),
    FETCH_RECOMMEND_COUPON_LIST: ({ list }, { recommendIds }) => ({
      list: list.map((coupon) => {
        const isRecommended = recommendIds.includes(coupon.couponId);
        return { ...coupon, isSelected: isRecommended, isUseable: isRecommended };
      }),
    }),
    FETCH_AVAILABLE_COUPON_LIST: ({ list }, { data: { selectIds, availableIds } }) => ({
      list: list.map((coupon) => ({
        ...coupon,
        isSelected: selectIds.includes(coupon.couponId),
        isUseable: availableIds.includes(coupon.couponId),
      })),
    }),
    ADD_COUPON: ({ list }, { coupon }) => ({ list: [...list, coupon] }),
  },
);
