import { mountOverlay, type OverlayHandle } from './overlays';

let panel: OverlayHandle<'loading'> | undefined;

/** The spinner over the whole screen, which takes all touches while it shows. */
export const modalLoading = {
  show(text = '') {
    panel = mountOverlay('loading', { text });
  },

  hide(callback?: () => void) {
    panel?.destroy();
    callback?.();
  },
};
