import { StyleSheet, Text } from 'react-native';
import { spacing, textStyles } from '@/components/tokens';
import type { ItemSection } from './sortListData';

export const SectionTitle = ({ title, data }: ItemSection<unknown>) => (
  <Text accessibilityRole="header" style={styles.title}>
    {`${title} ${data.length}`}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    ...textStyles.cardTitle,
    marginTop: spacing.xl,
    marginHorizontal: spacing.lg,
    marginBottom: spacing.sm,
  },
});
