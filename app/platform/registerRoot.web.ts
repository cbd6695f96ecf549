import type { registerRootComponent as Register } from 'expo';

/** From its own file: the index would bring the whole layer for native modules to the first screen. */
export const registerRootComponent: typeof Register =
  require('expo/src/launch/registerRootComponent').default;

/** A screen's code can be in several scripts, with one space between their addresses. */
const scripts = globalThis as unknown as {
  __loadBundleAsync: (addresses: string) => Promise<unknown>;
};
const loadScript = scripts.__loadBundleAsync;
scripts.__loadBundleAsync = (addresses) => Promise.all(addresses.split(' ').map(loadScript));
