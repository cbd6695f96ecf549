import { useContext, useSyncExternalStore } from 'react';
import {
  Keyboard,
  type KeyboardEvent,
  Platform,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { IsInFrontContext } from './overlays/IsInFrontContext';

/** How far the keyboard reaches above the home indicator or the navigation keys. */
let reached = 0;
const listeners = new Set<() => void>();

const measure = ({ endCoordinates: { height, screenY } }: KeyboardEvent) => {
  const { window } = screenMetrics;
  const reach =
    Platform.OS === 'ios'
      ? // Beside a hardware keyboard most of the frame lies below the screen.
        Math.min(height, window.height - screenY) - appConstants.touchBarHeight
      : // Android has left its keys out already, also where a floating keyboard covers nothing.
        height;
  return Math.max(0, reach);
};

const change = (next: number, event: KeyboardEvent) => {
  if (next === reached) return;
  reached = next;
  if (listeners.size) Keyboard.scheduleLayoutAnimation(event);
  for (const listener of listeners) listener();
};

// Android only tells what has happened.
for (const name of ['keyboardWillShow', 'keyboardDidShow'] as const) {
  Keyboard.addListener(name, (event) => change(measure(event), event));
}
for (const name of ['keyboardWillHide', 'keyboardDidHide'] as const) {
  Keyboard.addListener(name, (event) => change(0, event));
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/**
 * Makes room for the keyboard, in every window and on Android's screens. The room that the content
 * leaves for the home indicator or the navigation keys goes behind the keyboard.
 */
export const KeyboardAvoider = ({ style, ...props }: ViewProps) => {
  const isInFront = useContext(IsInFrontContext);
  // Not a padding, behind which absolutely positioned content would stay.
  const marginBottom = useSyncExternalStore(subscribe, () => (isInFront ? reached : 0));
  return <View {...props} style={[styles.fill, style, { marginBottom }]} />;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
