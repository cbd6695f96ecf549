import { useLayoutEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import type { NavBarRecord } from './NavBarItem';

/** What makes a group wider or narrower. */
const textsOf = (group: NavBarRecord[]) =>
  group.map((item) => [
    item?.type,
    ...Object.values(item?.params ?? {}).filter((value) => typeof value === 'string'),
  ]);

/**
 * How much wider the left group is than the right one. It begins with a guess and is measured
 * before anything is painted, so that the title never moves under the eye. Without a title, and
 * while the groups say the same, nothing is measured: the browser would lay out the page for it.
 */
export const useImbalance = (guess: number, hasTitle: boolean, groups: NavBarRecord[][]) => {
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

  const content = [hasTitle, ...groups.map(textsOf)].join('|');
  const measured = useRef<string>(undefined);
  useLayoutEffect(() => {
    if (measured.current === content) return;
    measured.current = content;
    measure();
  });

  return { imbalance, leftRef, rightRef, measure };
};
