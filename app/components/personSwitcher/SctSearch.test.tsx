import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { getDetectionPersonListV2 } from '@/core/api/persons';
import { toastService } from '@/core/overlays/toastService';
import { person } from '@/core/state/testPersons';
import { SctSearch, type SctSearchHandle } from './SctSearch';

jest.mock('@/core/api/persons');
jest.mock('../IconFont', () => ({ IconFont: () => null }));
jest.useFakeTimers();

type Reply = { data: { list: ReturnType<typeof person>[]; count: number } };

/** Requests that wait for their answer, in the order in which they were sent. */
let sent: {
  page?: number;
  keywords?: string | null;
  answer: (reply: Reply) => void;
  fail: (error: unknown) => void;
}[];
const onSearch = jest.fn();
const onSearchEnd = jest.fn();
const field = createRef<SctSearchHandle>();
const toast = jest.spyOn(toastService, 'show').mockReturnValue();

beforeEach(() => {
  jest.clearAllMocks();
  sent = [];
  jest
    .mocked(getDetectionPersonListV2)
    .mockImplementation(
      ({ page, keywords } = {}) =>
        new Promise<any>((answer, fail) => sent.push({ page, keywords, answer, fail })),
    );
  render(<SctSearch ref={field} onSearch={onSearch} onSearchEnd={onSearchEnd} />);
});

const type = (text: string, time = 500) => {
  fireEvent.changeText(screen.getByLabelText('搜索检测人'), text);
  act(() => jest.advanceTimersByTime(time));
};
const persons = (from: number, number: number) =>
  Array.from({ length: number }, (_, index) => person(`p${from + index}`));
const answer = (index: number, list: Reply['data']['list'], count: number) =>
  act(async () => sent[index].answer({ data: { list, count } }));
const lastResult = () => {
  const [result] = onSearchEnd.mock.lastCall;
  return { ...result, list: result.list.length };
};

test('quick typing gives one request, and answers for an older text are dropped', async () => {
  type('林', 499);
  type('林海');
  expect(sent.map(({ keywords }) => keywords)).toEqual(['林海']);

  type('林');
  await answer(1, persons(0, 2), 2);
  await answer(0, persons(5, 1), 1);
  expect(onSearchEnd.mock.calls).toEqual([
    [{ list: persons(0, 2), page: 1, count: 2, isEnd: true }],
  ]);
});

test('pages follow one another until the number is reached', async () => {
  type('林');
  await answer(0, persons(0, 20), 40);
  expect(lastResult()).toEqual({ list: 20, page: 1, count: 40, isEnd: false });

  field.current?.handleSearch();
  expect(sent[1].page).toBe(1);
  await answer(1, persons(20, 20), 40);
  expect(lastResult()).toEqual({ list: 40, page: 2, count: 40, isEnd: true });

  field.current?.handleSearch();
  expect(sent).toHaveLength(2);
});

test('a page asked for while the text changes is not mixed into the new result', async () => {
  type('林');
  await answer(0, persons(0, 20), 40);
  type('许', 100);
  field.current?.handleSearch();
  expect(sent).toHaveLength(1);
  act(() => jest.advanceTimersByTime(400));
  expect(sent[1]).toMatchObject({ page: 0, keywords: '许' });
});

test('a failure ends the search with what was there, and can be asked again', async () => {
  type('林');
  await answer(0, persons(0, 20), 40);
  field.current?.handleSearch();
  await act(async () => sent[1].fail({ errorCode: 100002 }));
  expect(toast).toHaveBeenCalledTimes(1);
  expect(onSearchEnd).toHaveBeenCalledTimes(onSearch.mock.calls.length);
  expect(lastResult()).toEqual({ list: 20, page: 1, count: 40, isEnd: false, hasFailed: true });

  field.current?.handleSearch();
  expect(sent[2].page).toBe(1);
});

test('an emptied field clears the result without a request, whatever still arrives', async () => {
  type('林');
  type('');
  expect(sent).toHaveLength(1);
  expect(lastResult()).toMatchObject({ clear: true, list: 0 });
  await answer(0, persons(0, 1), 1);
  expect(onSearchEnd).toHaveBeenCalledTimes(1);
});
