import { Pressable, StyleSheet, Text } from 'react-native';
import { ACTION_BLUE, spacing, textStyles } from './tokens';

interface Props {
  title: string;
  /** Shows a link at the right. */
  onPressAll?: () => void;
  allText?: string;
}

/** Stands above the cards of a section. */
export const SectionHeading = ({ title, onPressAll, allText = '查看全部' }: Props) => (
  // A press beside the link counts too.
  <Pressable accessible={false} disabled={!onPressAll} onPress={onPressAll} style={styles.row}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {onPressAll && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${allText}${title}`}
        hitSlop={12}
        onPress={onPressAll}
      >
        <Text style={styles.all}>{allText}</Text>
      </Pressable>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
    marginBottom: spacing.sm,
  },
  title: { ...textStyles.cardTitle, flexShrink: 1 },
  all: { ...textStyles.secondary, color: ACTION_BLUE },
});
