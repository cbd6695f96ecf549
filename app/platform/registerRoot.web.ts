import type { registerRootComponent as Register } from 'expo';

/** From its own file: the index would bring the whole layer for native modules to the first screen. */
export const registerRootComponent: typeof Register =
  require('expo/src/launch/registerRootComponent').default;
