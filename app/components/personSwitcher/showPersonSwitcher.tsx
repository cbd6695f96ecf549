import { rootLayer } from '@/core/overlays/rootLayer';
import { SwitchSct } from './SwitchSct';

let closeShown: (() => void) | undefined;

/**
 * Opens the person switcher above all screens, so that it outlives the bar it was opened from: that
 * is drawn anew as soon as the chosen person's results load. Returns how to close it.
 */
export const showPersonSwitcher = () => {
  if (closeShown) return closeShown;
  const draw = (isVisible: boolean) => (
    <SwitchSct isVisible={isVisible} closeModal={close} onClosed={layer.destroy} />
  );
  const close = () => {
    closeShown = undefined;
    layer.update(draw(false));
  };
  const layer = rootLayer.mount(null);
  layer.update(draw(true));
  closeShown = close;
  return close;
};
