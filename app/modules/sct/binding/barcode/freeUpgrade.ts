import { generalizeModal } from '@/components/promotions/generalizeModal';
import { getFreeUpgradeRecords, reportFreeUpgradeView } from '@/core/api/samples';
import { takeTurn } from '@/core/overlays/takeTurn';
import { tracker, trackTopics } from '@/navigation/tracker';

const text = '我知道了';

/** Tells once that a kit was upgraded free of charge, if it was. */
export const fetchFreeUpgradePop = async (barcode: string, isStillShown: () => boolean) => {
  const record = { barcode, type: 'BOUND' } as const;
  const inTurn = takeTurn('free upgrade', 'account');
  const reply = await getFreeUpgradeRecords(record).catch(() => undefined);
  if (!reply?.data?.needAlert) return;
  const notice = {
    imgUrl: reply.data.popImageUrl,
    title: '产品已焕新至基因检测 5',
    content: '已为您免费升级到最新版本产品，解锁 42 个新增项目及更新',
    buttonText: text,
    showClose: false,
    clickEntryCb: () => {
      reportFreeUpgradeView(record).catch(() => {});
      tracker(trackTopics.CLICK_BUTTON, {
        purpose: { purpose: '过渡期绑定，确认免费升级', text },
      });
    },
  };
  inTurn(() => isStillShown() && generalizeModal.show(notice));
};
