import { Linking, Platform } from 'react-native';

export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const openAppSettings = (): Promise<void> => Linking.openSettings();

/** Lets the user allow notifications. */
export const openNotificationSettings = async (): Promise<void> => {
  if (Platform.OS === 'ios') {
    const { getPermissionsAsync, requestPermissionsAsync } = await import('expo-notifications');
    // Before the system has asked, its settings have nothing to switch on.
    if ((await getPermissionsAsync()).status === 'undetermined') {
      await requestPermissionsAsync();
      return;
    }
  }
  await openAppSettings();
};
