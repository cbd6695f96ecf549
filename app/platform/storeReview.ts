import { Platform } from 'react-native';
import { device } from './device';
import { nativeModule } from './nativeModule';
import { openUrl } from './systemLinks';

/** Whether the app uses the system's own prompt for a review. */
export const canAskForReview = Platform.OS === 'ios';

/** The system decides whether its prompt shows. */
export const askForReview = async (): Promise<void> => {
  const { requestReview } = await import('expo-store-review');
  await requestReview();
};

/** Opens the page for writing a review: the given one on iOS, else that of the phone's market. */
export const openReviewPage = async (appStorePage: string): Promise<void> => {
  const market = nativeModule<{ show(): void }>('RNMarketCommentModule');
  if (Platform.OS === 'ios') await openUrl(appStorePage);
  else if (market) market.show();
  else await openUrl(`market://details?id=${device.packageId}`);
};
