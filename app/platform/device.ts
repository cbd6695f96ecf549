import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { getStoredId } from './storedId';

export interface DeviceRecord {
  os: 'android' | 'ios' | 'web';
  /** Version name shown to people. */
  appVersion: string;
  buildNumber: number;
  packageId: string;
  systemVersion: string;
  manufacturer: string;
  statusBarHeight: number;
  hasNotch: boolean;
}

const isIOS = Platform.OS === 'ios';
const topInset = initialWindowMetrics?.insets.top ?? 0;
const statusBarHeight = isIOS ? topInset : (StatusBar.currentHeight ?? topInset);
// A status bar is 20 points high on iOS and 24 on Android; only a cut-out makes it higher.
const plainStatusBarHeight = isIOS ? 20 : 24;

export const device: DeviceRecord = {
  os: isIOS ? 'ios' : 'android',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Number(Application.nativeBuildVersion ?? 0),
  packageId: Application.applicationId ?? '',
  systemVersion: Device.osVersion ?? '',
  manufacturer: Device.manufacturer ?? '',
  statusBarHeight,
  hasNotch: Math.round(statusBarHeight) > plainStatusBarHeight,
};

/** The same for every start of this installation, different for every other maker's apps. */
export const getDeviceId = async (): Promise<string> => {
  if (!isIOS) return Application.getAndroidId();
  // Absent on a phone that was restarted and not unlocked yet.
  return (await Application.getIosIdForVendorAsync()) ?? getStoredId();
};

export const getModel = async (): Promise<string> => Device.modelName ?? '';

export const getUserAgent = async (): Promise<string> =>
  (await Constants.getWebViewUserAgentAsync()) ?? '';
