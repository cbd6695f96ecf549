import type { FetchPage } from '@/core/requests/pagedList';

/** Asks for the first page of a list at once, beside what else the screen needs. */
export const firstPageAhead = <Item>(fetchPage: FetchPage<Item>) => {
  const first = fetchPage(0, []);
  // Who takes it hears of a failure.
  first.catch(() => {});
  let waiting: typeof first | undefined = first;
  return {
    first,
    /** Gives that page first, and asks from then on. */
    fetchPage: ((page, known) => {
      const ahead = page === 0 ? waiting : undefined;
      waiting = undefined;
      return ahead ?? fetchPage(page, known);
    }) as FetchPage<Item>,
  };
};
