import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Tells by what factor a mouse wheel or trackpad zooms a view, and where from the view's top left
 * corner the pointer is. A phone has none.
 */
export const useWheelZoom = (
  _view: RefObject<View | null>,
  _onZoom: (factor: number, x: number, y: number) => void,
) => {};
