import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// The splash screen covers the window until start-up has chosen the first screen.
preventAutoHideAsync().catch(() => {});

export const hideSplashScreen = () => hide();
