import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { spacing, textStyles } from '@/components/tokens';

interface Props {
  name: string;
  /** Small marks behind the name. */
  marks?: ReactNode;
  /** What stands under it. */
  children?: ReactNode;
}

/** The left part of a report item's row: its name over its result. */
export const ItemTitle = ({ name, marks, children }: Props) => {
  const line = (
    <View style={styles.line}>
      <Text style={styles.name}>{name}</Text>
      {marks}
    </View>
  );
  if (!children) return line;
  return (
    <View style={styles.column}>
      {line}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flexShrink: 1, gap: 2 },
  line: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.xs,
  },
  name: { ...textStyles.body, flexShrink: 1 },
});
