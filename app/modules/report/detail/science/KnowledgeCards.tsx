import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { HtmlText } from '@/components/HtmlText';
import { Later } from '@/components/Later';
import { LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { paragraph } from '../paragraph';
import { FoldedList } from '../widgets/FoldedList';

interface Knowledge {
  /** An entry without this list is not shown. */
  addition?: { name: string; value: string }[];
}

export interface KnowledgeProps<Entry extends Knowledge> {
  list: Entry[];
  isTitle?: boolean;
  maxShowNumber?: number;
}

interface Props<Entry extends Knowledge> extends KnowledgeProps<Entry> {
  renderCard: (entry: Entry) => ReactElement;
}

/** The places in the genome that an item rests on. */
export const KnowledgeCards = <Entry extends Knowledge>({
  list,
  isTitle = true,
  maxShowNumber = 3,
  renderCard,
}: Props<Entry>) => {
  const shown = list.filter(({ addition }) => addition);
  if (!shown.length) return null;
  return (
    <View style={styles.list}>
      {isTitle && <Text style={textStyles.cardTitle}>基因知识</Text>}
      <FoldedList
        list={shown}
        maxShowNumber={maxShowNumber}
        renderItem={(entry, index) => (
          <View key={index}>
            {/* The first one alone can be in sight when the page opens. */}
            {index ? <Later>{renderCard(entry)}</Later> : renderCard(entry)}
          </View>
        )}
      />
    </View>
  );
};

/** What else is known of a place, at the foot of its card. */
export const Additions = ({ addition }: Knowledge) =>
  !!addition?.length && (
    <View style={styles.additions}>
      {addition.map(({ name, value }) => (
        <View key={name} style={styles.addition}>
          <Text style={styles.name}>{name}</Text>
          <HtmlText html={value} style={paragraph} />
        </View>
      ))}
    </View>
  );

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  additions: {
    gap: spacing.md,
    marginHorizontal: spacing.md,
    paddingVertical: spacing.md,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
  },
  addition: { gap: spacing.xs },
  name: { ...textStyles.list_title, lineHeight: 20 },
});
