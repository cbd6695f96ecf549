import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import {
  BROWNISH_GREY,
  CORAL,
  CORNFLOWER_BLUE,
  LIGHT_BLUE,
  LIGHT_OLIVE_GREEN,
  ORANGEY_YELLOW,
  ORANGISH,
  PAGE_GROUND,
  spacing,
  textStyles,
} from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { BarPercent } from '../home/overview/BarPercent';
import { ItemList, type RowProps } from '../lists/GroupedList';
import { ItemTitle } from '../lists/ItemTitle';
import { gotoDetail, ListBase } from '../lists/ListBase';
import { NameIcon } from '../lists/NameIcon';
import { SectionCaption } from '../lists/SectionCaption';
import { fetchFitnessList } from '../state/sportLists';

interface SportItem {
  id: string;
  name: string;
  result?: string;
  /** Out of 100. */
  score?: number;
  rareGeneStar?: number;
}

const palette = [CORAL, ORANGISH, ORANGEY_YELLOW, LIGHT_OLIVE_GREEN, LIGHT_BLUE, CORNFLOWER_BLUE];

const Cell = memo(({ item, isLast, onPress }: RowProps<SportItem & { color: string }>) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => onPress(item)}
    style={({ pressed }) => [styles.cell, !isLast && styles.divided, pressed && styles.pressed]}
  >
    <View style={styles.line}>
      <ItemTitle name={item.name} marks={<NameIcon rareGeneStar={item.rareGeneStar} />} />
      <Text style={styles.result}>{item.result}</Text>
    </View>
    <BarPercent value={item.score} backgroundColor={item.color} style={styles.track} />
  </Pressable>
));

const openItem = ({ id, name }: SportItem) => gotoDetail('report/fitness/detail', id, name);

/** Sport in one list, as earlier products have it. */
export const FitnessList = () => (
  <ListBase<{ list?: SportItem[] }>
    headerTitle="运动健身"
    headerBackground={CORAL}
    name="fitnessList"
    fetchList={fetchFitnessList}
    renderContent={({ list = [] }) => (
      <>
        <SectionCaption title={`检测项目（${list.length}项）`} result="检测结果" />
        <ItemList
          list={list.map((item, index) => ({
            ...item,
            color: palette[index % palette.length],
          }))}
          Row={Cell}
          onPress={openItem}
        />
      </>
    )}
  />
);

const styles = StyleSheet.create({
  cell: { gap: spacing.sm, paddingVertical: spacing.md, paddingRight: spacing.lg },
  divided: { borderBottomWidth: screenMetrics.onePt, borderBottomColor: 'rgba(6, 8, 40, 0.15)' },
  pressed: { opacity: 0.4 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.md,
  },
  result: { ...textStyles.secondary, flexShrink: 0, color: BROWNISH_GREY },
  track: {
    width: '100%',
    borderTopRightRadius: 7,
    borderBottomRightRadius: 7,
    backgroundColor: PAGE_GROUND,
  },
});
