import { useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useIsInFront } from './useIsInFront';

/**
 * The back key doesn't close the screen around but does `goBack`, if anything. `staysOnSwipe` in
 * `routes` says the same of a swipe.
 */
export const useNoWayBack = (goBack?: () => void) => {
  const isInFront = useIsInFront();
  const newest = useRef(goBack);
  newest.current = goBack;
  useEffect(() => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!isInFront()) return false;
      newest.current?.();
      return true;
    });
    return () => subscription.remove();
  }, [isInFront]);
};
