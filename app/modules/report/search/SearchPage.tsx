import { ItemSearch } from '@/components/itemSearch/ItemSearch';
import type { SearchItem } from '@/components/itemSearch/matches';
import { showUpdateTips } from '@/components/showUpdateTips';
import { getBarcode, getDetectionSelector } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { alertComingSoon } from '../lists/ListBase';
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

/** Finds an item of the current report by its name. */
export const SearchPage = () => (
  <ItemSearch<CheckItem>
    module="Report"
    hint="搜索疾病、特质和用药等检测项目"
    allCheckItem={useAppSelector(({ report }) => report.home.allCheckItem)}
    open={open}
  />
);
