import * as SecureStore from 'expo-secure-store';
import type { KeyValueStorage } from './keyValueStorage';

// Readable in the background, never part of a backup that another device restores.
const options: SecureStore.SecureStoreOptions = {
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

/** Small texts, encrypted at rest with a key that the platform's key store keeps. */
export const secretStorage: KeyValueStorage = {
  getItem: (key) => SecureStore.getItemAsync(key, options),
  setItem: (key, value) => SecureStore.setItemAsync(key, value, options),
  removeItem: (key) => SecureStore.deleteItemAsync(key, options),
};
