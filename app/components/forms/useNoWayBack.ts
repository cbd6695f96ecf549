import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** Neither the back key nor a swipe closes the screen around: the key does `goBack`, if anything. */
export const useNoWayBack = (goBack?: () => void) => {
  const screen = useContext(NavigationContext);
  const isInFront = useIsInFront();
  const newest = useRef(goBack);
  newest.current = goBack;
  useEffect(() => {
    screen?.setOptions({ gestureEnabled: false });
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (!isInFront()) return false;
      newest.current?.();
      return true;
    });
    return () => subscription.remove();
  }, [screen, isInFront]);
};
