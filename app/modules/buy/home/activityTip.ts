import { submitUserHandleLog } from '@/core/api/logs';
import { fetchActivityModal } from '@/core/api/upgrades';
import { guideTipsPopup } from '@/core/overlays/guideTipsPopup';
import { takeTurn } from '@/core/overlays/takeTurn';
import { ownsPerson } from '@/core/state/ownership';
import { stateStore } from '@/core/state/store';

/** Tells what an upgrade of the current kit is worth just now, if the service has such an offer. */
export const showActivityTip = async () => {
  const barcode = stateStore.getState().user.currentBarcode;
  if (!barcode || !ownsPerson({ barcode })) return;
  const inTurn = takeTurn('upgrade');
  const { data } = await fetchActivityModal(barcode);
  if (data?.hasTipModal !== true) return;
  inTurn(() => {
    guideTipsPopup.show({
      isOfScreen: true,
      title: data.title,
      image: data.bannerImg,
      message: data.subTitle,
      btnList: [{ text: '立即领取' }],
    });
    submitUserHandleLog(barcode, data.type ?? '').catch(() => {});
  });
};
