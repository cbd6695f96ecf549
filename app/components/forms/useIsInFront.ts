import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

/** Tells, when a reply arrives, whether the user is still on the screen that asked. */
export const useIsInFront = () => {
  const screen = useContext(NavigationContext);
  return useCallback(() => screen?.isFocused() ?? true, [screen]);
};
