import { Platform } from 'react-native';
import { openAppSettings } from './systemLinks';

export interface Position {
  longitude: number;
  latitude: number;
}

export interface PositionOptions {
  /** Milliseconds until it is given up. */
  timeout: number;
  /** How old a known position may be, in milliseconds. */
  maximumAge: number;
}

/**
 * Roughly where the phone is. The permission must have been given. Rejects with an error whose
 * `code` is 3 when no position came in time.
 */
export const getPosition = async (options: PositionOptions): Promise<Position> => {
  const { default: geolocation } = await import('@react-native-community/geolocation');
  geolocation.setRNConfiguration({
    // The library would ask again for the exact position when the user allows the approximate one.
    skipPermissionRequests: true,
    authorizationLevel: 'whenInUse',
    enableBackgroundLocationUpdates: false,
    // The system's own provider, which phones without Google's services have too.
    locationProvider: 'android',
  });
  return new Promise((resolve, reject) => {
    geolocation.getCurrentPosition(
      ({ coords: { longitude, latitude } }) => resolve({ longitude, latitude }),
      reject,
      options,
    );
  });
};

/** Whether the phone's user has left its location services on. */
export const areLocationServicesOn = async (): Promise<boolean> =>
  (await import('expo-location')).hasServicesEnabledAsync();

/** Opens the location settings. No app can do that on iOS, where the app's own settings open. */
export const openLocationSettings = async (): Promise<void> => {
  if (Platform.OS === 'ios') return openAppSettings();
  const { ActivityAction, startActivityAsync } = await import('expo-intent-launcher');
  await startActivityAsync(ActivityAction.LOCATION_SOURCE_SETTINGS);
};
