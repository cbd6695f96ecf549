import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LINE, spacing, textStyles } from '@/components/tokens';

interface Props {
  title: string;
  /** Stands at the right end of the title. */
  link?: ReactNode;
  explanation?: string;
  children?: ReactNode;
}

/** A part of a relative's page, under a thin rule. */
export const Section = ({ title, link, explanation, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {link}
    </View>
    {explanation && <Text style={textStyles.secondary}>{explanation}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: spacing.md,
    paddingVertical: spacing.xl,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: LINE,
  },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
  },
  title: { ...textStyles.cardTitle, flexShrink: 1 },
});
