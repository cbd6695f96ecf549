import { StyleSheet, Text, View } from 'react-native';
import { fonts, LIGHT_BLUE, PURE_WHITE, spacing } from '@/components/tokens';

/** Catchwords that lead nowhere. */
export const TagList = ({ labelArray }: { labelArray: string[] }) => (
  <View style={styles.row}>
    {labelArray.map((label) => (
      <Text key={label} style={styles.tag}>
        {label}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  tag: {
    ...fonts.semibold,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: LIGHT_BLUE,
    fontSize: 14,
    lineHeight: 20,
    color: PURE_WHITE,
  },
});
