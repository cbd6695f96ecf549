import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { navigator } from './navigator';

/** A tab's first screen has the persons in its bar; opened above another one it needs the way back. */
export const useIsTabHome = () => {
  const stack = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const isFirst = stack?.getState()?.routes[0]?.key === route?.key;
  return isFirst && !navigator._inNewUserStack() && !navigator._inAuthStack();
};
