import { recordsOf } from '@/core/isRecord';
import { appStorage } from '@/core/storage';
import type { SearchItem } from './matches';

/** Each search has its own list, the same for all persons. */
export type RecentModule = 'Report' | 'FamilyCompare';

const keyOf = (module: RecentModule) => `recentlySearched${module}`;

const COUNT = 5;

/** The items last opened from a search, the newest first. */
export const loadRecentSearches = async <Item extends SearchItem>(
  module: RecentModule,
): Promise<Item[]> => {
  return recordsOf(await appStorage.load({ key: keyOf(module) }).catch(() => []));
};

/** Puts an item first, stores the list without waiting for that, and returns it. */
export const rememberSearch = <Item extends SearchItem>(
  module: RecentModule,
  list: Item[],
  item: Item,
): Item[] => {
  const others = list.filter(({ name }) => name !== item.name);
  const data = [item, ...others].slice(0, COUNT);
  appStorage.save({ key: keyOf(module), data }).catch(() => {});
  return data;
};
