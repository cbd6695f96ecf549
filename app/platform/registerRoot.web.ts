import type { registerRootComponent as Register } from 'expo';

/** From its own file: the index would bring the whole layer for native modules to the first screen. */
export const registerRootComponent: typeof Register =
  require('expo/src/launch/registerRootComponent').default;

const scripts = globalThis as unknown as {
  __loadBundleAsync: (addresses: string) => Promise<unknown>;
};
const loadScript = scripts.__loadBundleAsync;

const fetchAhead = (address: string) => {
  const link = Object.assign(document.createElement('link'), { rel: 'preload', as: 'script' });
  link.href = address;
  document.head.append(link);
};

/**
 * A screen's code can be in several scripts, with one space between their addresses; its own is the
 * first. That runs last: whoever asks for the screen meanwhile would find it and start it without
 * the others, and what has failed once stays broken until the next start.
 */
scripts.__loadBundleAsync = async (addresses) => {
  const [own, ...shared] = addresses.split(' ');
  if (shared.length) {
    fetchAhead(own);
    await Promise.all(shared.map(loadScript));
  }
  return loadScript(own);
};
