import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { BorderWrapperWithBlock } from '../widgets/BorderWrapperWithBlock';
import { FoldedList } from '../widgets/FoldedList';
import { RichText } from '../widgets/RichText';

interface GeneEntry {
  chromosome?: string | number;
  gene: string;
  locus: string;
  /** The person's genotype. */
  type: string;
  result: string;
  wrapperColor?: string;
  /** An entry without this list is not shown. */
  addition?: { name: string; value: string }[];
}

interface Props {
  list: GeneEntry[];
  isTitle?: boolean;
  maxShowNumber?: number;
  /** Of the boxes' titles. */
  wrapperStyle?: StyleProp<TextStyle>;
  /** Names of the three values in a box. */
  typeConfig: Record<'locus' | 'geneType' | 'result', string>;
}

/** The places in the genome that an item rests on. */
export const GeneKnowledgeList = ({
  list,
  isTitle = true,
  maxShowNumber = 3,
  wrapperStyle,
  typeConfig,
}: Props) => {
  const shown = list.filter(({ addition }) => addition);
  if (!shown.length) return null;
  return (
    <View style={styles.list}>
      {isTitle && <Text style={textStyles.cardTitle}>基因知识</Text>}
      <FoldedList
        list={shown}
        maxShowNumber={maxShowNumber}
        renderItem={(entry, index) => (
          <BorderWrapperWithBlock
            key={index}
            color={entry.wrapperColor}
            curve={20}
            title={[
              entry.chromosome && `${entry.chromosome}号染色体`,
              entry.gene && `基因：${entry.gene}`,
            ]
              .filter(Boolean)
              .join(' ')}
            fontStyle={wrapperStyle}
          >
            <View style={styles.cells}>
              {[
                [typeConfig.locus, entry.locus],
                [typeConfig.geneType, entry.type],
                [typeConfig.result, entry.result],
              ].map(([label, value]) => (
                <View key={label} style={styles.cell}>
                  <Text style={styles.label}>{label}</Text>
                  <Text style={styles.value}>{value}</Text>
                </View>
              ))}
            </View>
            {!!entry.addition?.length && (
              <View style={styles.additions}>
                {entry.addition.map(({ name, value }) => (
                  <View key={name} style={styles.addition}>
                    <Text style={styles.additionName}>{name}</Text>
                    {!!value && <RichText text={value} />}
                  </View>
                ))}
              </View>
            )}
          </BorderWrapperWithBlock>
        )}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  cells: { flexDirection: 'row', gap: spacing.xs, padding: spacing.md },
  cell: { flex: 1, gap: spacing.xs },
  label: { ...textStyles.note, textAlign: 'center' },
  value: { ...textStyles.list_title, lineHeight: 20, textAlign: 'center' },
  additions: {
    gap: spacing.md,
    marginHorizontal: spacing.md,
    paddingVertical: spacing.md,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
  },
  addition: { gap: spacing.xs },
  additionName: { ...textStyles.list_title, lineHeight: 20 },
});
