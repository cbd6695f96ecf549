import { StyleSheet, Text, View } from 'react-native';
import { List, type ListEntry } from '@/components/List';
import { RowGroup } from '@/components/RowGroup';
import { spacing, textStyles } from '@/components/tokens';

/** Rows below a small title, on a white page. */
export const RowSection = ({ title, listData }: { title: string; listData: ListEntry[] }) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={textStyles.secondary}>
      {title}
    </Text>
    <RowGroup style={styles.rows}>
      <List isFlat listData={listData} />
    </RowGroup>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: spacing.xs, marginTop: spacing.xl },
  rows: { paddingLeft: 0, borderRadius: 0 },
});
