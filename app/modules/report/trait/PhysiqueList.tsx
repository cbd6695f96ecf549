import { ORANGISH } from '@/components/tokens';
import { stateStore } from '@/core/state/store';
import { gotoDetail, ListBase } from '../lists/ListBase';
import { type ReportListItem, ResultList } from '../lists/ResultList';
import { changePhysiqueListUpdateState, fetchPhysiqueList } from '../state/moduleLists';

const openItem = ({ id, name }: ReportListItem) => {
  stateStore.dispatch(changePhysiqueListUpdateState(id));
  gotoDetail('report/trait/detail', id, name);
};

export const PhysiqueList = () => (
  <ListBase<{ list?: ReportListItem[] }>
    headerTitle="遗传特质"
    headerBackground={ORANGISH}
    name="physiqueList"
    fetchList={fetchPhysiqueList}
    renderContent={({ list }) => (
      <ResultList module="trait" list={list} result="检测结果" onPress={openItem} />
    )}
  />
);
