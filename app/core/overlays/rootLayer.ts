import type { ReactNode } from 'react';
import { mountOverlay } from './overlays';

/**
 * Draws an element above the navigators, the newest on top. For panels, sheets and banners that
 * belong to no screen; they fill or place themselves.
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
