import { memo } from 'react';
import { reportConstants } from '@/core/products/products';
import { stateStore } from '@/core/state/store';
import { changeNutritionListUpdateState, fetchNutritionList } from '../../state/moduleLists';
import type { RowProps } from '../GroupedList';
import { openReportItem } from './openReportItem';
import { PlainList } from './PlainList';
import { type ReportItem, ReportItemRow } from './ReportItemRow';
import { sortListData } from './sortListData';

interface Nutrient extends ReportItem {
  result?: string;
  unDetection?: number;
}

const Row = memo(({ item, isLast, onPress }: RowProps<Nutrient>) => (
  <ReportItemRow
    item={item}
    result={item.result}
    isNotable={item.unDetection === reportConstants.reportUndetected.normal}
    dotSize={8}
    isLast={isLast}
    onPress={() => onPress(item)}
  />
));

const openItem = (item: Nutrient) =>
  openReportItem(item, {
    module: 'nutrition',
    clearMark: (id) => stateStore.dispatch(changeNutritionListUpdateState(id)),
  });

export const NutritionList = () => (
  <PlainList
    title="营养需求"
    module="nutrition"
    entryText="进入营养需求"
    name="nutritionList"
    fetchList={fetchNutritionList}
    sort={sortListData}
    Row={Row}
    onPress={openItem}
  />
);
