import { environment, universalLink } from '@/core/environment';
import { loadPush } from '@/core/push';
import { chatPlatform } from '@/platform/chatPlatform';
import { device } from '@/platform/device';
import { startLogService } from '@/platform/logService';
import { areNotificationsAllowed } from '@/platform/notificationPermission';
import { startWebEngine } from '@/platform/webEngine';
import { tracker, trackTopics } from '../tracker';
import { submitChannelInfo } from './channelInfo';
import { checkUpdate } from './checkUpdate';
import { setJPushAuth } from './push';
import { screenShotService } from './screenShotService';

let isRegistered = false;

export const registerApp = () => {
  if (isRegistered) return;
  isRegistered = true;
  const link = device.os === 'ios' ? universalLink : '';
  chatPlatform.registerApp(environment.wechatAppID, link).catch(() => {});
};

export const reportGrowingIOEvent = async (): Promise<void> => {
  const enableNotifications = await areNotificationsAllowed();
  tracker(trackTopics.ENTER_APP, { params: { enableNotifications } });
};

/** A service that can't start must not keep the others from starting. */
const attempt = async (start: () => unknown) => {
  try {
    await start();
  } catch {}
};

let isListening = false;

/** Starts the services that wait for the user's agreement and for the first screen. */
export const sdkLazyInit = () => {
  if (!isListening) {
    attempt(async () => (await loadPush())?.addOpenNotificationListener());
    attempt(screenShotService.addScreenShotListener);
  }
  isListening = true;
  attempt(checkUpdate);
  attempt(submitChannelInfo);
  attempt(startLogService);
  if (device.os === 'ios') return;
  attempt(startWebEngine);
  attempt(() => setJPushAuth(true));
};
