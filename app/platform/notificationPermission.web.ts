import { buildKind } from './buildKind';
import { keyValueStorage } from './keyValueStorage';

const key = 'browserNotifications';

/** What the stand-in for the phone's settings was told. */
export const allowNotifications = (isAllowed: boolean) =>
  keyValueStorage.setItem(key, String(isAllowed));

export const areNotificationsAllowed = async (): Promise<boolean> =>
  buildKind.isRelease
    ? 'Notification' in globalThis && Notification.permission === 'granted'
    : (await keyValueStorage.getItem(key)) === 'true';
