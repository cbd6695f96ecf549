import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';

/**
 * How much wider the left group is than the right one. It begins with a guess and is measured
 * before anything is painted, so that the title never moves under the eye. Without a title nothing
 * is measured.
 */
export const useImbalance = (guess: number, hasTitle: boolean) => {
  const leftRef = useRef<View>(null);
  const rightRef = useRef<View>(null);
  const [imbalance, setImbalance] = useState(guess);

  const measure = () => {
    if (!hasTitle) return;
    const [left, right] = [leftRef, rightRef].map(({ current }) =>
      current ? current.getBoundingClientRect?.().width : 0,
    );
    // Half a point is rounding.
    if (Math.abs(left - right - imbalance) > 0.5) setImbalance(left - right);
  };
  useLayoutEffect(measure);

  return { imbalance, leftRef, rightRef, measure };
};
