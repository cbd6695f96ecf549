import { useEffect } from 'react';

const open = new Map<string, number>();

/**
 * For a record that several screens may show one above the other: `leave` runs when the last of them
 * goes. It must not depend on anything but what the key names.
 */
export const useLastToLeave = (key: string, leave: () => void) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the key stands for what `leave` drops
  useEffect(() => {
    open.set(key, (open.get(key) ?? 0) + 1);
    return () => {
      const others = (open.get(key) ?? 1) - 1;
      if (others) open.set(key, others);
      else {
        open.delete(key);
        leave();
      }
    };
  }, [key]);
};
