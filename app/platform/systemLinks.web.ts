import { unavailable } from './nativeModule';

const openableSchemes = ['http:', 'https:', 'mailto:', 'tel:', 'sms:'];

const isOpenable = (url: string) =>
  URL.canParse(url) && openableSchemes.includes(new URL(url).protocol);

export const openUrl = async (url: string): Promise<void> => {
  if (!isOpenable(url)) throw new Error('The browser has no app for this link');
  window.open(url, '_blank', 'noopener,noreferrer');
};

export const openAppSettings = async (): Promise<void> => {
  throw unavailable('The page with the app’s settings');
};
