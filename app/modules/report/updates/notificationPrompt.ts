import { alertService } from '@/core/overlays/alertService';
import { tracker, trackTopics } from '@/navigation/tracker';
import { areNotificationsAllowed } from '@/platform/notificationPermission';
import { openAppSettings } from '@/platform/systemLinks';

const pageTitle = '更新日志页开启消息';

const option = (text: string, action?: () => void) => ({
  text,
  onPress: () => {
    tracker(trackTopics.CLICK_BUTTON, { purpose: { pageTitle, purpose: pageTitle, text } });
    action?.();
  },
});

/** Offers to tell about further changes while notifications are off. Returns what calls it off. */
export const promptForUpdates = () => {
  let isLeft = false;
  areNotificationsAllowed().then(
    (isAllowed) => {
      if (isAllowed || isLeft) return;
      alertService.alert('开启消息通知', '不要错过我们每一次更新哦', [
        option('下次再说'),
        option('立即开启', () => void openAppSettings().catch(() => {})),
      ]);
    },
    () => {},
  );
  return () => {
    isLeft = true;
  };
};
