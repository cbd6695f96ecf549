import { memo } from 'react';
import { reportConstants } from '@/core/products/products';
import { stateStore } from '@/core/state/store';
import type { RowProps } from '../../lists/GroupedList';
import { openReportItem } from '../../lists/v2/openReportItem';
import { PlainList } from '../../lists/v2/PlainList';
import { type ReportItem, ReportItemRow } from '../../lists/v2/ReportItemRow';
import { sortListData } from '../../lists/v2/sortListData';
import { changeNutritionListUpdateState, fetchNutritionList } from '../../state/moduleLists';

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
