/** So many pages in a row of which nothing shows: the service is hardly telling sense any more. */
export const MOST_HIDDEN = 20;

/** Adds a page to those before it. What has moved from one to the next in the meantime comes twice. */
export const joinPage = <Item>(
  known: Item[],
  page: Item[],
  getKey: (item: Item) => unknown,
): Item[] => {
  const keys = new Set(known.map(getKey));
  return [...known, ...page.filter((item) => !keys.has(getKey(item)) && keys.add(getKey(item)))];
};
