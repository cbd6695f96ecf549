import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { screenMetrics } from '@/core/screenMetrics';
import { PURE_WHITE, radii, spacing } from './tokens';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Rows (`Item`s or a `List`) in one white card, without a line under the last. */
export const RowGroup = ({ style, children }: Props) => (
  <View style={[styles.card, style]}>
    {children}
    <View style={styles.cover} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingLeft: spacing.lg,
    overflow: 'hidden',
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  // Over the last line.
  cover: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 2 * screenMetrics.onePt,
    backgroundColor: PURE_WHITE,
  },
});
