import { useRef } from 'react';

/** Lets the first of several quick presses through. */
export const usePressOnce = (press: () => void, pause = 1000) => {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - last.current < pause) return;
    last.current = now;
    press();
  };
};
