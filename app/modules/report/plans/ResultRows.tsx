import { Image, StyleSheet, Text, View } from 'react-native';
import { LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

export interface ResultRow {
  icon?: string;
  name: string;
  result?: string;
}

/** What a plan takes into account, row by row. */
export const ResultRows = ({ items }: { items: ResultRow[] }) => (
  <View>
    {items.map(({ icon, name, result }, index) => (
      <View key={index} style={[styles.row, index > 0 && styles.divided]}>
        <Image accessible={false} source={{ uri: icon }} style={styles.icon} />
        <View style={styles.words}>
          <Text style={textStyles.body}>{name}</Text>
          <Text style={textStyles.secondary}>{result}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.md,
  },
  divided: { borderTopWidth: screenMetrics.onePt, borderTopColor: LINE },
  icon: { width: 32, height: 32 },
  words: { flex: 1 },
});
