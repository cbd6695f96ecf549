import { Platform } from 'react-native';

const load = () => import('expo-notifications');

// Only Android's push service waits for the user's consent; iOS asks the user itself.
let isAuthorized = Platform.OS !== 'android';

/** Until it is authorised, this installation never registers with the push service. */
export const authorizePushService = (isAllowed: boolean) => {
  if (Platform.OS === 'android') isAuthorized = isAllowed;
};

/** By which the push service knows this installation. */
export const getPushId = async (): Promise<string> => {
  if (!isAuthorized) throw new Error('The push service is not authorised');
  const { data } = await (await load()).getDevicePushTokenAsync();
  return String(data);
};

export const resetPushBadge = async (): Promise<void> => {
  await (await load()).setBadgeCountAsync(0);
};
