import type { RouteRecord } from '@/core/klapp';
import { navigator } from '@/navigation/navigator';

/** Screens to open above the home page, in this order. */
export type RouteSteps = Pick<RouteRecord, 'routeName' | 'params'>[];

export const gotoNewUserStack = (steps: RouteSteps = []) => {
  navigator.navigate('newUserStack');
  // Who was there already leaves the screens of the login behind.
  navigator.popToTop();
  for (const { routeName, params } of steps) navigator.push(routeName, params);
};
