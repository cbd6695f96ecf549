import { useEffect } from 'react';
import { AppState } from 'react-native';
import { processValues } from '@/core/klapp';
import { readStoredUser } from './startUp/appCore';
import { watchAppState } from './startUp/appState';
import { netInfoListener } from './startUp/network';
import { syncUpdates } from './startUp/scriptUpdates';

/** The listeners stay for the whole run, this screen only until the first stack is chosen. */
const boot = () => {
  processValues.isUpdateCore = true;
  processValues.appState = AppState.currentState;
  readStoredUser();
  watchAppState();
  syncUpdates();
  netInfoListener();
};

/** Draws nothing: the splash screen covers the window while start-up chooses the first stack. */
export const AppInit = () => {
  useEffect(boot, []);
  return null;
};
