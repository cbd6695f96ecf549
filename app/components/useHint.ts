import { useLayoutEffect, useState } from 'react';
import { appStorage } from '@/core/storage';

/**
 * Whether a hint is due that this phone shows until the user has followed it, and what ends that.
 * `mark` is stored under the key then. Without a key there is no hint yet.
 */
export const useHint = (key?: string, mark = false) => {
  const [isDue, setIsDue] = useState(false);
  // Before the next frame: the hint comes with the screen where the phone reads fast enough.
  useLayoutEffect(() => {
    // Only what has never been written can't be read.
    if (key) appStorage.load({ key }).catch(() => setIsDue(true));
  }, [key]);
  const settle = () => {
    if (!isDue || !key) return;
    setIsDue(false);
    appStorage.save({ key, data: mark }).catch(() => {});
  };
  return [isDue && !!key, settle] as const;
};
