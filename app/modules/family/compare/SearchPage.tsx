import { ItemSearch } from '@/components/itemSearch/ItemSearch';
import type { SearchItem } from '@/components/itemSearch/matches';
import { saveCrtSelect } from '@/core/api/compareActions';
import { reportSel } from '@/core/state/selectors';
import { stateStore, useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';

interface CompareItem extends SearchItem {
  classifyType: string;
  familyResults?: unknown;
}

const open = ({ id, classifyType }: CompareItem) => {
  stateStore.dispatch(saveCrtSelect(id, classifyType));
  navigator.push('family-tree/compare/result', { crtSelectId: id });
};

/** The phone keeps what was searched for, also after a logout: nobody's results. */
const withoutResults = ({ familyResults: _, ...item }: CompareItem): CompareItem => item;

/** Finds something to compare by its name. */
export const SearchPage = () => (
  <ItemSearch<CompareItem>
    module="FamilyCompare"
    hint="搜索想和家人对比的项目"
    allCheckItem={useAppSelector(reportSel.getSearchItemSelector) as CompareItem[]}
    open={open}
    toRecent={withoutResults}
  />
);
