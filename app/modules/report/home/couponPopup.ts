import { generalizeModal } from '@/components/promotions/generalizeModal';
import { getCouponByBizCode } from '@/core/api/coupons';
import { takeTurn } from '@/core/overlays/takeTurn';
import { stateStore } from '@/core/state/store';

/** Shows the coupon that an occasion has brought to the account, if any. */
export const showCouponPopup = async (
  query: Parameters<typeof getCouponByBizCode>[0],
): Promise<void> => {
  if (stateStore.getState().user.isGuest) return;
  // Two occasions may come at once, and the service tells of each coupon only once.
  const inTurn = takeTurn(`coupon ${query.bizCode}`, 'account');
  const reply = await getCouponByBizCode(query).catch(() => undefined);
  if (!reply?.data?.showPop) return;
  const { popPicUrl, popTitle, popDesc } = reply.data.popInfo ?? {};
  const coupon = { imgUrl: popPicUrl, title: popTitle, content: popDesc, buttonText: '我知道了' };
  inTurn(() => generalizeModal.show(coupon));
};
