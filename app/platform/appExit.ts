import { BackHandler, Platform } from 'react-native';
import { nativeModule, unavailable } from './nativeModule';

export const exitApp = () => {
  if (Platform.OS === 'android') {
    BackHandler.exitApp();
    return;
  }
  const exitModule = nativeModule<{ exitApp?(): void }>('RNExitApp');
  if (!exitModule?.exitApp) throw unavailable('Leaving the app');
  exitModule.exitApp();
};
