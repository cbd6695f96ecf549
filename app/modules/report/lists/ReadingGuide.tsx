import { StyleSheet } from 'react-native';
import { Item } from '@/components/Item';
import { RowGroup } from '@/components/RowGroup';
import { spacing } from '@/components/tokens';
import { navigator } from '@/navigation/navigator';
import type { RouteKey } from '@/navigation/routes';

const guides = {
  parentage: 'report/guide/ancestor',
  disease: 'report/guide/disease',
  trait: 'report/guide/trait',
  nutrition: 'report/guide/nutrition',
  drug: 'report/guide/drug-reaction',
  inherit: 'report/guide/inherited',
} satisfies Record<string, RouteKey>;

/** Leads from a list of the first generation to the guide that explains its results. */
export const ReadingGuide = ({ type }: { type: keyof typeof guides }) => (
  <RowGroup style={styles.card}>
    <Item leftComponent="阅读指南" handlePress={() => navigator.push(guides[type])} />
  </RowGroup>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.lg, marginVertical: spacing.md },
});
