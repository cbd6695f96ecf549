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
    <View style={styles.rows}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingLeft: spacing.lg,
    overflow: 'hidden',
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  // Puts the last line past the card's edge.
  rows: { marginBottom: -screenMetrics.onePt },
});
