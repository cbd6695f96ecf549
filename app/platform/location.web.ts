import type { Position, PositionOptions } from './location';
import { unavailable } from './nativeModule';

export type { Position, PositionOptions };

export const getPosition = (options: PositionOptions): Promise<Position> =>
  new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords: { longitude, latitude } }) => resolve({ longitude, latitude }),
      reject,
      options,
    );
  });

export const areLocationServicesOn = async (): Promise<boolean> => 'geolocation' in navigator;

export const openLocationSettings = async (): Promise<void> => {
  throw unavailable('The page with the location settings');
};
