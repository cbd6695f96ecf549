import { AppState } from 'react-native';
import { processValues } from '@/core/klapp';
import { readStoredUser } from './startUp/appCore';
import { watchAppState } from './startUp/appState';
import { netInfoListener } from './startUp/network';
import { syncUpdates } from './startUp/scriptUpdates';

let isWatching = false;

/** Begins before the screen below is drawn: what it asks for takes a while. */
export const boot = () => {
  processValues.isUpdateCore = true;
  processValues.appState = AppState.currentState;
  readStoredUser();
  // The app starts again in a new window when its process has outlived the first.
  if (!isWatching) {
    watchAppState();
    netInfoListener();
  }
  isWatching = true;
  syncUpdates();
};

/** Draws nothing: the splash screen covers the window while start-up chooses the first stack. */
export const AppInit = () => null;
