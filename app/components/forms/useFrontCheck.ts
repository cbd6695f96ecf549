import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Returns a function that tells, when a reply arrives, whether the screen is still in front. */
export const useFrontCheck = () => {
  const screen = useContext(NavigationContext);
  return useCallback(() => screen?.isFocused() ?? true, [screen]);
};
