import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { BackHandler } from 'react-native';
import { useIsInFront } from './useIsInFront';

/** The screen around is left by going on alone: neither the back key nor a swipe closes it. */
export const useNoWayBack = () => {
  const screen = useContext(NavigationContext);
  const isInFront = useIsInFront();
  useEffect(() => {
    screen?.setOptions({ gestureEnabled: false });
    const subscription = BackHandler.addEventListener('hardwareBackPress', isInFront);
    return () => subscription.remove();
  }, [screen, isInFront]);
};
