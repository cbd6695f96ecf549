import { alertService } from '@/core/overlays/alertService';
import { openNotificationSettings } from '@/platform/systemLinks';

/** Offers to turn notifications on; `track` hears which answer was given. */
export const offerNotifications = (message: string, track: (answer: string) => void) => {
  const option = (text: string, act?: () => void) => ({
    text,
    onPress: () => {
      track(text);
      act?.();
    },
  });
  alertService.alert('开启消息通知', message, [
    option('下次再说'),
    option('立即开启', () => void openNotificationSettings().catch(() => {})),
  ]);
};
