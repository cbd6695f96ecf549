import * as SecureStore from 'expo-secure-store';
import { inOrder } from './inOrder';
import type { KeyValueStorage } from './keyValueStorage';

// Readable in the background, never part of a backup that another device restores.
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

const run = inOrder();

/** Small texts, encrypted at rest with a key that the platform's key store keeps. */
export const secretStorage: KeyValueStorage = {
  getItem: (key) => run(() => SecureStore.getItemAsync(key, options)),
  setItem: (key, value) => run(() => SecureStore.setItemAsync(key, value, options)),
  removeItem: (key) => run(() => SecureStore.deleteItemAsync(key, options)),
};
