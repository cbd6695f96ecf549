import { memo } from 'react';
import { stateStore } from '@/core/state/store';
import type { RowProps } from '../../lists/GroupedList';
import { openReportItem } from '../../lists/v2/openReportItem';
import { PlainList } from '../../lists/v2/PlainList';
import { type ReportItem, ReportItemRow } from '../../lists/v2/ReportItemRow';
import { sortCarriers } from '../../lists/v2/sortListData';
import { changeDiseaseListUpdateState, fetchDiseaseList } from '../../state/moduleLists';

interface CarrierItem extends ReportItem {
  /** Set when a variant was found. */
  result?: unknown;
  resultStr?: string;
}

const Row = memo(({ item, isLast, onPress }: RowProps<CarrierItem>) => (
  <ReportItemRow
    item={item}
    result={item.resultStr}
    isNotable={!!item.result}
    dotSize={8}
    isLast={isLast}
    onPress={() => onPress(item)}
  />
));

const openItem = (item: CarrierItem) =>
  openReportItem(item, {
    module: 'inherit',
    clearMark: (id) => stateStore.dispatch(changeDiseaseListUpdateState(id)),
  });

export const InheritList = () => (
  <PlainList
    title="遗传病筛查"
    module="inherit"
    entryText="进入遗传变异携带"
    name="diseaseList"
    fetchList={fetchDiseaseList}
    sort={sortCarriers}
    Row={Row}
    onPress={openItem}
  />
);
