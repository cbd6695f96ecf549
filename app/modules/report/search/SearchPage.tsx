import { ItemSearch } from '@/components/itemSearch/ItemSearch';
import type { SearchItem } from '@/components/itemSearch/matches';
import { showUpdateTips } from '@/components/showUpdateTips';
import { getBarcode, getDetectionSelector } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import { BaseScreen } from '@/navigation/BaseScreen';
import { navigator } from '@/navigation/navigator';
import { alertComingSoon } from '../lists/ListBase';
import { reloadReportHome } from '../state/reportHome';
import { getSearchTarget } from './searchTargets';

interface CheckItem extends SearchItem {
  /** The category's name, by which the item's page is found. */
  category: string;
}

const open = ({ id, name, category, toBeOnline }: CheckItem) => {
  if (toBeOnline) {
    alertComingSoon();
    return;
  }
  const detection = getDetectionSelector(getBarcode(stateStore.getState()));
  const target = getSearchTarget(category, !!detection?.product?.isOnlineProduct);
  if (!target) {
    showUpdateTips();
    return;
  }
  const { module } = target;
  navigator.push(target.id, { entryId: id, chineseName: name, ...(module && { module }) });
};

const Search = () => (
  <ItemSearch<CheckItem>
    module="Report"
    hint="搜索疾病、特质和用药等检测项目"
    allCheckItem={useAppSelector(({ report }) => report.home.allCheckItem)}
    open={open}
  />
);

/** Finds an item of the current report by its name. */
export class SearchPage extends BaseScreen<object, object> {
  static hasOwnHeader = true;

  /** The items come with the report's home, which may not have been open yet. */
  fetchData = async () => {
    const { dispatch, getState } = stateStore;
    if (!getState().report.home.allCheckItem?.length) await dispatch(reloadReportHome());
    return {};
  };

  renderContent = () => <Search />;
}
