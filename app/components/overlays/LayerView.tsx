import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OverlayBoundary } from './OverlayBoundary';

/** Holds one element above the content without taking touches itself. */
export const LayerView = ({ children }: { children: ReactNode }) => (
  <OverlayBoundary>
    <View style={styles.layer}>{children}</View>
  </OverlayBoundary>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
