import { StyleSheet, View } from 'react-native';
import { spacing } from '@/components/tokens';
import { type ModuleCard, ResultCards } from './ResultCards';

/** The home of a gene report of the first generation. */
export const StandardVersion = ({ data }: { data: { list?: ModuleCard[] } }) => (
  <View style={styles.cards}>{!!data.list?.length && <ResultCards cards={data.list} />}</View>
);

const styles = StyleSheet.create({
  cards: { alignItems: 'center', gap: spacing.lg },
});
