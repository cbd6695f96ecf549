import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { stateStore } from '@/core/state/store';
import { deleteCommunity, saveQuestion } from '../api/topicActions';
import { getCommunityList, PAGE_SIZE } from '../api/topics';
import { useTopicList } from './useTopicList';

jest.mock('../api/topics', () => ({
  ...jest.requireActual('../api/topics'),
  deleteTopic: async () => ({}),
  getCommunityList: jest.fn(),
}));

const toTopic = (id: string) => ({ id, topic: '' });

test('a list takes what is deleted or published from the store, and no rows of another list', async () => {
  jest.mocked(getCommunityList).mockImplementation(async (page) => {
    const list = Array.from({ length: PAGE_SIZE }, (_, index) => toTopic(`${page}${index}`));
    return { code: 0, data: { list } };
  });
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={stateStore}>{children}</Provider>
  );
  const open = async () => {
    const { result } = renderHook(() => useTopicList('all'), { wrapper });
    await act(async () => {});
    return result;
  };
  const lower = await open();
  await act(() => lower.current.loadMore());
  const upper = await open();
  const count = () => [lower.current.list.length, upper.current.list.length];
  expect(count()).toEqual([20, 10]);

  const { dispatch } = stateStore;
  for (const id of ['15', '05']) await act(() => dispatch(deleteCommunity(id, 'health')));
  expect(count()).toEqual([18, 9]);
  await act(async () => dispatch(saveQuestion(toTopic('new'), 'health')));
  expect(count()).toEqual([19, 10]);
  expect([lower, upper].map(({ current }) => current.list[0].id)).toEqual(['new', 'new']);
});
