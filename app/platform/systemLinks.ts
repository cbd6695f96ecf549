import { Linking } from 'react-native';

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

export const openAppSettings = (): Promise<void> => Linking.openSettings();
