import { offerNotifications } from '@/components/permissions/offerNotifications';
import { takeTurn } from '@/core/overlays/takeTurn';
import { tracker, trackTopics } from '@/navigation/tracker';
import { areNotificationsAllowed } from '@/platform/notificationPermission';

const pageTitle = '更新日志页开启消息';

const track = (text: string) =>
  tracker(trackTopics.CLICK_BUTTON, { purpose: { pageTitle, purpose: pageTitle, text } });

/** Offers to tell about further changes while notifications are off. */
export const promptForUpdates = () => {
  const inTurn = takeTurn('notifications');
  areNotificationsAllowed().then(
    (isAllowed) => {
      if (!isAllowed) inTurn(() => offerNotifications('不要错过我们每一次更新哦', track));
    },
    () => {},
  );
};
