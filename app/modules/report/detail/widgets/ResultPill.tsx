import { StyleSheet, Text } from 'react-native';
import { PURE_WHITE, spacing, textStyles } from '@/components/tokens';

/** An item's result in a word or two. */
export const ResultPill = ({ text, color }: { text: string; color: string }) => (
  <Text style={[styles.pill, { backgroundColor: color }]}>{text}</Text>
);

const styles = StyleSheet.create({
  pill: {
    ...textStyles.cardTitle,
    alignSelf: 'center',
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.sm,
    borderRadius: 20,
    overflow: 'hidden',
    color: PURE_WHITE,
    textAlign: 'center',
  },
});
