import { unavailable } from './nativeModule';

/** Until it is authorised, this installation never registers with the push service. */
export const authorizePushService = (_isAllowed: boolean) => {};

/** By which the push service knows this installation. */
export const getPushId = async (): Promise<string> => {
  throw unavailable('The push service');
};

export const resetPushBadge = async (): Promise<void> => {
  await (await import('expo-notifications')).setBadgeCountAsync(0);
};
