import { useState } from 'react';
import { Pressable, StyleSheet, Text, type TextStyle, View } from 'react-native';
import {
  ACTION_BLUE,
  BROWNISH_GREY,
  FONT_BLACK,
  ICON_GREY,
  LINE,
  PAGE_GROUND,
  spacing,
  textStyles,
} from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import type { FoodCategory, Legend } from './types';

interface Props {
  categoryList: FoodCategory[];
  legends?: Legend[];
}

const alignOf = (index: number, count: number): TextStyle['textAlign'] => {
  if (index === 0) return 'left';
  return index === count - 1 ? 'right' : 'center';
};

/** Foods by category, a tab for each. */
export const Table = ({ categoryList, legends = [] }: Props) => {
  const [selected, setSelected] = useState(0);
  const { itemTitle, itemList = [] } = categoryList[selected] ?? {};
  if (!itemTitle) return null;
  const columns = Object.keys(itemTitle);
  const colorOf = (type: string) => legends.find((legend) => legend.type === type)?.color;

  const renderCells = (cells: Record<string, string>, style: (index: number) => TextStyle) =>
    columns.map((column, index) => (
      <Text
        key={column}
        style={[styles.cell, { textAlign: alignOf(index, columns.length) }, style(index)]}
      >
        {cells[column]}
      </Text>
    ));

  return (
    <View>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {categoryList.map(({ categoryName }, index) => {
          const isSelected = index === selected;
          return (
            <Pressable
              key={index}
              accessibilityRole="tab"
              aria-selected={isSelected}
              onPress={() => setSelected(index)}
              style={[styles.tab, isSelected && styles.selected]}
            >
              <Text numberOfLines={1} style={[styles.tabText, isSelected && styles.selectedText]}>
                {categoryName}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <View style={[styles.row, styles.header]}>
        {renderCells(itemTitle, () => ({ color: ICON_GREY }))}
      </View>
      {itemList.map((item, place) => (
        <View key={place} style={styles.frame}>
          <View style={[styles.row, styles.lined]}>
            {renderCells(item, (index) => ({
              color: index === 0 ? (colorOf(item.type) ?? FONT_BLACK) : BROWNISH_GREY,
            }))}
          </View>
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row' },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: ACTION_BLUE },
  tabText: { ...textStyles.secondary, color: ICON_GREY },
  selectedText: { color: ACTION_BLUE },
  frame: { paddingHorizontal: 20 },
  row: { flexDirection: 'row', gap: 15, paddingVertical: spacing.md },
  header: { paddingHorizontal: 20, backgroundColor: PAGE_GROUND },
  lined: { borderBottomWidth: screenMetrics.onePt, borderBottomColor: LINE },
  cell: { ...textStyles.secondary, flex: 1 },
});
