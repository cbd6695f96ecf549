import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useIsInFront } from './useIsInFront';

/**
 * Does something once the user is at this screen: at once, or when he comes back to it from what a
 * link has opened above.
 */
export const useWhenInFront = () => {
  const isInFront = useIsInFront();
  const isFocused = useIsFocused();
  const waiting = useRef<() => void>(undefined);
  useEffect(() => {
    if (!isFocused) return;
    const act = waiting.current;
    waiting.current = undefined;
    act?.();
  }, [isFocused]);
  return useCallback(
    (act: () => void) => {
      if (isInFront()) act();
      else waiting.current = act;
    },
    [isInFront],
  );
};
