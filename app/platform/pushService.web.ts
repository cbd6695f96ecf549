import { unavailable } from './nativeModule';

export const authorizePushService = (_isAllowed: boolean) => {};

export const getPushId = async (): Promise<string> => {
  throw unavailable('The push service');
};

export const resetPushBadge = async (): Promise<void> => {};
