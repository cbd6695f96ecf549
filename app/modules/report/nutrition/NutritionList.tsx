import { ORANGEY_YELLOW } from '@/components/tokens';
import { stateStore } from '@/core/state/store';
import { gotoDetail, ListBase } from '../lists/ListBase';
import { type ReportListItem, ResultList } from '../lists/ResultList';
import { changeNutritionListUpdateState, fetchNutritionList } from '../state/moduleLists';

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
