import { rootLayer } from '@/core/overlays/rootLayer';
import { navigator } from '@/navigation/navigator';
import { SwitchSct } from './SwitchSct';

let isShown = false;

/**
 * Opens the person switcher above all screens: the bar that it is opened from is drawn anew as soon
 * as the chosen person's results load. It closes when the opener's screen is no longer in front.
 */
export const showPersonSwitcher = (isOpenerInFront: () => boolean) => {
  if (isShown || !isOpenerInFront()) return;
  isShown = true;
  const layer = rootLayer.mount(null);
  const draw = (isVisible: boolean) =>
    layer.update(<SwitchSct isVisible={isVisible} closeModal={close} onClosed={layer.destroy} />);
  const stopWatching = navigator._navigator?.addListener('state', () => {
    if (!isOpenerInFront()) close();
  });
  const close = () => {
    isShown = false;
    stopWatching?.();
    draw(false);
  };
  draw(true);
};
