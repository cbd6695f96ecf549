import { Linking } from 'react-native';

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};

/** The link that started the app, if one did. */
export const getInitialUrl = (): Promise<string | null> => Linking.getInitialURL();

export const watchUrls = (onUrl: (url: string) => void): (() => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => onUrl(url));
  return () => subscription.remove();
};

export const openAppSettings = (): Promise<void> => Linking.openSettings();
