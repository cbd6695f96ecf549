import { PagedList } from './pagedList';

type Reply = { list: { id: number }[]; isEnd: boolean };

const items = (...ids: number[]) => ids.map((id) => ({ id }));

/** A list whose requests wait for their answer, in the order in which they were sent. */
const open = () => {
  const sent: {
    page: number;
    answer: (reply: Reply) => void;
    fail: (error: unknown) => void;
  }[] = [];
  const pages = new PagedList<{ id: number }>({
    fetchPage: (page) =>
      new Promise((answer, fail) => {
        sent.push({ page, answer, fail });
      }),
    getKey: ({ id }) => id,
    onChange: () => {},
  });
  const settle = () => new Promise((resolve) => setImmediate(resolve));
  return {
    pages,
    sent,
    ids: () => pages.state.list.map(({ id }) => id),
    answer: async (index: number, ids: number[], isEnd = false) => {
      sent[index].answer({ list: items(...ids), isEnd });
      await settle();
    },
    fail: async (index: number) => {
      sent[index].fail({ errorCode: 100002 });
      await settle();
    },
  };
};

test('pages follow one another without repeats until the server tells the end', async () => {
  const { pages, sent, ids, answer } = open();
  pages.refresh();
  pages.loadMore();
  expect(sent).toHaveLength(1);
  await answer(0, [1, 2]);
  pages.loadMore();
  pages.loadMore();
  // One entry has moved to the next page in the meantime.
  await answer(1, [2, 3], true);
  pages.loadMore();
  expect(sent.map(({ page }) => page)).toEqual([0, 1]);
  expect(ids()).toEqual([1, 2, 3]);
});

test('a failed page leaves the list and can be asked for again', async () => {
  const { pages, sent, ids, answer, fail } = open();
  pages.refresh();
  await answer(0, [1]);
  pages.loadMore();
  await fail(1);
  expect(pages.state).toMatchObject({ isLoading: false, error: { errorCode: 100002 } });
  expect(ids()).toEqual([1]);
  pages.loadMore();
  await answer(2, [2]);
  expect(sent[2].page).toBe(1);
  expect(ids()).toEqual([1, 2]);
  expect(pages.state.error).toBeUndefined();
});

test('a refresh makes older pages void, whenever they arrive', async () => {
  const { pages, sent, ids, answer } = open();
  pages.refresh();
  await answer(0, [1]);
  pages.loadMore();
  pages.refresh();
  expect(ids()).toEqual([1]);
  await answer(2, [9]);
  await answer(1, [2], true);
  expect(ids()).toEqual([9]);
  pages.loadMore();
  expect(sent[3].page).toBe(1);

  pages.clear();
  await answer(3, [10]);
  expect(ids()).toEqual([]);
});
