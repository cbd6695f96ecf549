import { type ScreenLayer, screenLayer } from '@/core/overlays/screenLayer';
import { SwitchSct } from './SwitchSct';

let shown: ScreenLayer | undefined;

/**
 * Opens the person switcher over the screen, not within its bar: that is drawn anew as soon as the
 * chosen person's results load.
 */
export const showPersonSwitcher = (isOpenerInFront: () => boolean) => {
  if (shown?.isInFront() || !isOpenerInFront()) return;
  const layer = screenLayer.mount(null);
  shown = layer;
  const draw = (isVisible: boolean) =>
    layer.update(<SwitchSct isVisible={isVisible} closeModal={close} onClosed={layer.destroy} />);
  const close = () => {
    if (shown === layer) shown = undefined;
    draw(false);
  };
  draw(true);
};
