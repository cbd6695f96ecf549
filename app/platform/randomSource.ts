import { getRandomValues } from 'expo-crypto';

// The phone's script engine has no random source of its own; making ids relies on one.
if (!globalThis.crypto?.getRandomValues) {
  Object.defineProperty(globalThis, 'crypto', {
    configurable: true,
    value: { ...globalThis.crypto, getRandomValues },
  });
}
