import type { ReactElement } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { Item } from '../Item';
import { spacing, textStyles } from '../tokens';
import { Marked } from './Marked';
import type { SearchItem } from './matches';

/** What a row says beside its name: further names of the item, with a word on what they are. */
export interface Hint {
  kind: 'other' | 'classify';
  names: string[];
}

interface Props<Entry extends SearchItem> {
  list: Entry[];
  nameOf: (item: Entry) => string;
  hintOf: (item: Entry) => Hint | undefined;
  /** Stands out in names and hints. */
  text?: string;
  header?: ReactElement;
  onPress: (item: Entry) => void;
}

const prefixOf = ({ className = '' }: SearchItem, kind: Hint['kind']) => {
  const prefixes = appConstants.reportSearchAddition;
  return Object.hasOwn(prefixes, className) ? (prefixes[className]?.[kind] ?? '') : '';
};

export const ItemRows = <Entry extends SearchItem>({
  list,
  nameOf,
  hintOf,
  text = '',
  header,
  onPress,
}: Props<Entry>) => (
  <FlatList
    data={list}
    keyExtractor={({ id }) => id}
    ListHeaderComponent={header}
    // The first tap opens, though the keyboard is up.
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    contentContainerStyle={styles.content}
    renderItem={({ item, index }) => {
      const hint = hintOf(item);
      return (
        <Item
          leftComponent={
            <View style={styles.column}>
              <Marked text={text} style={textStyles.body}>
                {nameOf(item)}
              </Marked>
              {hint && (
                <Text style={textStyles.note}>
                  {prefixOf(item, hint.kind)}
                  {hint.names.map((name, place) => (
                    <Text key={place}>
                      {place > 0 && '、'}
                      <Marked text={text}>{name}</Marked>
                    </Text>
                  ))}
                </Text>
              )}
            </View>
          }
          handlePress={() => onPress(item)}
          hasBottomBorder={index < list.length - 1}
        />
      );
    }}
  />
);

const styles = StyleSheet.create({
  content: { paddingLeft: spacing.lg, paddingBottom: appConstants.touchBarHeight + spacing.lg },
  column: { flexShrink: 1, gap: 2 },
});
