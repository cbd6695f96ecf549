import { type RouteElement, ScreenFrame } from './ScreenFrame';
import { screens } from './screens';

export const RoutedScreen = (props: RouteElement) => (
  <ScreenFrame {...props} screen={screens[props.route.name]} />
);
