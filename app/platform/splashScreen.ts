import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// The splash screen covers the window until start-up has chosen the first screen. `app/start.ts`
// imports this file by itself: otherwise it would run when it is first used, which is too late.
preventAutoHideAsync().catch(() => {});

export const hideSplashScreen = () => hide();
