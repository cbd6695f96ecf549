import { screenLayer } from '@/core/overlays/screenLayer';
import { ExplainModal, type Explanation } from './ExplainModal';

let closeShown: (() => void) | undefined;

/** The one explanation sheet of the app. A new one takes the place of the one that shows. */
export const ExplainSheet = {
  show(explanation: Explanation) {
    ExplainSheet.hide();
    const panel = screenLayer.mount(null);
    const draw = (visible: boolean) =>
      panel.update(
        <ExplainModal
          {...explanation}
          visible={visible}
          onPressCancel={close}
          onClosed={panel.destroy}
        />,
      );
    // Each sheet closes itself alone: the next may show while this one still slides out.
    const close = () => {
      if (closeShown === close) closeShown = undefined;
      draw(false);
    };
    closeShown = close;
    draw(true);
  },

  hide() {
    closeShown?.();
  },
};
