import { submitUserHandleLog } from '@/core/api/logs';
import { fetchActivityModal } from '@/core/api/upgrades';
import { guideTipsPopup } from '@/core/overlays/guideTipsPopup';
import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';

/** Tells what an upgrade of the current kit is worth just now, if the service has such an offer. */
export const showActivityTip = async () => {
  const barcode = stateStore.getState().user.currentBarcode;
  if (!barcode) return;
  const { data } = await fetchActivityModal(barcode);
  const isMeant =
    navigator.getCurrentRouteId() === 'buy/home' &&
    stateStore.getState().user.currentBarcode === barcode;
  if (data?.hasTipModal !== true || !isMeant) return;
  guideTipsPopup.show({
    title: data.title,
    image: data.bannerImg,
    message: data.subTitle,
    btnList: [{ text: '立即领取' }],
  });
  submitUserHandleLog(barcode, data.type ?? '').catch(() => {});
};
