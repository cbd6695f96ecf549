import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { navigator } from './navigator';

/**
 * Closes the screen around, also when another has come above it meanwhile, and nothing else. It asks
 * no questions: for the user's own way back there is `navigator.pop`.
 */
export const useCloseScreen = () => {
  const key = useContext(NavigationRouteContext)?.key;
  return useCallback(() => {
    if (key) navigator.closeScreen(key);
  }, [key]);
};
