import { useEffect } from 'react';
import { hideSplashScreen } from '@/platform/splashScreen';
import { navigator } from './navigator';

/** Draws nothing: the splash screen covers the window while start-up chooses the first stack. */
export function AppInit() {
  useEffect(() => {
    hideSplashScreen();
    navigator.navigate('mainStack');
  }, []);
  return null;
}
