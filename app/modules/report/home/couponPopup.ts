import { getCouponByBizCode } from '@/core/api/coupons';
import { generalizeModal } from '@/modules/feed/generalizeModal';

/** Shows the coupon that an occasion has brought, if any. */
export const showCouponPopup = async (
  query: Parameters<typeof getCouponByBizCode>[0],
): Promise<void> => {
  const reply = await getCouponByBizCode(query).catch(() => undefined);
  if (!reply?.data?.showPop) return;
  const { popPicUrl, popTitle, popDesc } = reply.data.popInfo ?? {};
  generalizeModal.show({
    imgUrl: popPicUrl,
    title: popTitle,
    content: popDesc,
    buttonText: '我知道了',
  });
};
