import type { ReactNode } from 'react';
import { mountOverlay } from './overlays';

/**
 * Draws an element above the navigators, the newest on top. For what belongs to the app and stays
 * whatever screen comes; what a screen opens goes into `screenLayer`.
 */
export const rootLayer = {
  mount(element: ReactNode, { outlivesSession = false } = {}) {
    const handle = mountOverlay('layer', { element, outlivesSession });
    return {
      update: (next: ReactNode) => handle.update({ element: next, outlivesSession }),
      destroy: handle.destroy,
    };
  },
};
