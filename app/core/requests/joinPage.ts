import type { Page } from './pagedList';

/** So many pages in a row of which nothing shows: the service is hardly telling sense any more. */
export const MOST_HIDDEN = 20;

/**
 * Adds a page to those before it. What has moved from one to the next in the meantime comes twice. A
 * page without anything new ends the list: the service would send the same again without end.
 */
export const joinPage = <Item>(
  known: Item[],
  { list, isEnd }: Page<Item>,
  getKey: (item: Item) => unknown,
): Page<Item> => {
  const keys = new Set(known.map(getKey));
  const added = list.filter((item) => !keys.has(getKey(item)) && keys.add(getKey(item)));
  return { list: [...known, ...added], isEnd: isEnd || !added.length };
};
