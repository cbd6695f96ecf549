import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FONT_LIGHT_BLACK, fonts, spacing } from '../tokens';

/** Samples side by side, as many as fit. */
export const Samples = ({ children }: { children: ReactNode }) => (
  <View style={styles.samples}>{children}</View>
);

export const Sample = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.sample}>
    <View style={styles.row}>{children}</View>
    <Text selectable style={styles.name}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  samples: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -spacing.xs },
  sample: {
    flexGrow: 1,
    minWidth: 100,
    alignItems: 'center',
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.md,
  },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
  name: {
    ...fonts.regular,
    marginTop: 6,
    fontSize: 11,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
});
