import type { Metrics } from 'react-native-safe-area-context';

/** A browser's window has no edges to keep free; one that has reports them later. */
export const firstWindowMetrics: Metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
};
