import { createInitialState } from '../initialState';
import { sliceReducer } from './sliceReducer';

export const couponReducer = sliceReducer(() => createInitialState().coupon, {
  UPDATE_COUPON_LIST: (_, { data }) => ({
    list: data.list.map((coupon: object) => ({ ...coupon, isSelected: false, isUseable: false })),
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
});
