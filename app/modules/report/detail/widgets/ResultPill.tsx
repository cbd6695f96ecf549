import { StyleSheet, Text } from 'react-native';
import { fonts, PURE_WHITE, spacing } from '@/components/tokens';

/** An item's result in a word or two. */
export const ResultPill = ({ text, color }: { text: string; color: string }) => (
  <Text style={[styles.pill, { backgroundColor: color }]}>{text}</Text>
);

const styles = StyleSheet.create({
  pill: {
    ...fonts.semibold,
    alignSelf: 'center',
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.sm,
    borderRadius: 20,
    overflow: 'hidden',
    fontSize: 16,
    lineHeight: 24,
    color: PURE_WHITE,
    textAlign: 'center',
  },
});
