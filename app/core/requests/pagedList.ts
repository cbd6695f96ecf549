import type { ApiError } from '@/core/types';
import { toApiError } from './apiError';
import { latest } from './latest';

export interface PagedState<Item> {
  list: Item[];
  /** The server has told that no further page follows. */
  isEnd: boolean;
  /** A page is on its way. */
  isLoading: boolean;
  /** That page is the first one, asked for anew. */
  isRefreshing: boolean;
  /** Why the last page asked for did not come. */
  error?: ApiError;
}

/** Asks for a page, the first being 0, knowing what the pages before it hold. */
export type FetchPage<Item> = (
  page: number,
  known: Item[],
) => Promise<{ list: Item[]; isEnd: boolean }>;

interface Options<Item> {
  fetchPage: FetchPage<Item>;
  getKey: (item: Item) => unknown;
  onChange: (state: PagedState<Item>) => void;
}

/**
 * A list that the server sends page by page. A refresh makes older pages void; a page that fails
 * leaves the list as it is and can be asked for again.
 */
export class PagedList<Item> {
  state: PagedState<Item> = { list: [], isEnd: false, isLoading: false, isRefreshing: false };
  private nextPage = 0;
  private series = 0;
  private newest = latest(() => this.series);

  constructor(private readonly options: Options<Item>) {}

  private change(state: Partial<PagedState<Item>>) {
    this.state = { ...this.state, ...state };
    this.options.onChange(this.state);
  }

  private async load(page: number) {
    const { fetchPage, getKey } = this.options;
    this.change({ isLoading: true, isRefreshing: page === 0, error: undefined });
    const known = page === 0 ? [] : this.state.list;
    const done = { isLoading: false, isRefreshing: false };
    try {
      const reply = await this.newest(() => fetchPage(page, known));
      if (!reply) return;
      this.nextPage = page + 1;
      // What has moved from one page to the next in the meantime comes twice.
      const keys = new Set(known.map(getKey));
      const added = reply.list.filter((item) => !keys.has(getKey(item)) && keys.add(getKey(item)));
      this.change({ ...done, list: [...known, ...added], isEnd: reply.isEnd });
    } catch (error) {
      this.change({ ...done, error: toApiError(error) });
    }
  }

  /** Asks for the first page; what is there stays until it comes. */
  refresh = () => {
    this.series += 1;
    return this.load(0);
  };

  /** Asks for the next page, unless one is on its way or none follows. */
  loadMore = async () => {
    if (!this.state.isLoading && !this.state.isEnd) await this.load(this.nextPage);
  };

  /** Changes what is there: an item that was read or removed. */
  update = (change: (list: Item[]) => Item[]) => this.change({ list: change(this.state.list) });

  /** Forgets everything, also what is still to come. */
  clear = () => {
    this.series += 1;
    this.nextPage = 0;
    this.change({
      list: [],
      isEnd: false,
      isLoading: false,
      isRefreshing: false,
      error: undefined,
    });
  };
}
