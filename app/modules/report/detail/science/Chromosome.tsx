import { StyleSheet, Text, View } from 'react-native';
import { FONT_LIGHT_BLACK, ORANGISH, spacing, textStyles } from '@/components/tokens';
import {
  ChromosomePicture,
  chromosomeHeight,
  chromosomeLabel,
  isChromosome,
} from './ChromosomePicture';

const rows = [0, 12].map((start) => Array.from({ length: 12 }, (_, index) => start + index + 1));

/** All chromosomes, those of an item's genes picked out. 23 is X, 24 is Y. */
export const Chromosome = ({ highlightList }: { highlightList: number[] }) => (
  <View
    accessible
    accessibilityRole="image"
    accessibilityLabel={`相关基因所在的染色体：${[...new Set(highlightList)].filter(isChromosome).map(chromosomeLabel).join('、')}`}
    style={styles.rows}
  >
    {rows.map((row) => (
      <View key={row[0]} style={styles.row}>
        {row.map((number) => {
          const isHighlighted = highlightList.includes(number);
          return (
            <View key={number} style={styles.place}>
              <View style={[styles.ground, { height: chromosomeHeight(row[0] === 1 ? 1 : 23) }]}>
                <ChromosomePicture number={number} isHighlighted={isHighlighted} />
              </View>
              <Text
                allowFontScaling={false}
                style={[styles.label, isHighlighted && styles.highlighted]}
              >
                {chromosomeLabel(number)}
              </Text>
            </View>
          );
        })}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  rows: { gap: spacing.md },
  row: { flexDirection: 'row' },
  place: { flex: 1, alignItems: 'center', gap: spacing.xs },
  ground: { justifyContent: 'flex-end' },
  label: { ...textStyles.note, color: FONT_LIGHT_BLACK },
  highlighted: { ...textStyles.classify_title, fontSize: 12, lineHeight: 18, color: ORANGISH },
});
