import { Linking } from 'react-native';

export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const openAppSettings = (): Promise<void> => Linking.openSettings();
