import { ORANGEY_YELLOW } from '@/components/tokens';
import { stateStore } from '@/core/state/store';
import { gotoDetail, ListBase } from '../ListBase';
import { changeNutritionListUpdateState, fetchNutritionList } from '../state/moduleLists';
import { type ReportListItem, ResultList } from './ResultList';

const openItem = ({ id, name }: ReportListItem) => {
  stateStore.dispatch(changeNutritionListUpdateState(id));
  gotoDetail('report/nutrition/detail', id, name);
};

export const NutritionList = () => (
  <ListBase<{ list?: ReportListItem[] }>
    headerTitle="营养需求"
    headerBackground={ORANGEY_YELLOW}
    name="nutritionList"
    fetchList={fetchNutritionList}
    renderContent={({ list }) => (
      <ResultList module="nutrition" list={list} result="需求量" onPress={openItem} />
    )}
  />
);
