import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { getDetectionPersonListV2 } from '@/core/api/persons';
import { toastService } from '@/core/overlays/toastService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { PersonPanel } from './PersonPanel';

jest.mock('@/core/api/persons');
jest.mock('../IconFont', () => ({ IconFont: () => null }));
jest.mock('../MultiColorIcon', () => ({ MultiColorIcon: () => null }));
jest.useFakeTimers();
jest.spyOn(toastService, 'show').mockReturnValue();

const closeModal = jest.fn();
const ann = person('ann', [kit('a1')]);
const bob = person('bob', [kit('b1')]);
const choices: string[] = [];

const renderPanel = () =>
  render(
    <Provider store={stateStore}>
      <PersonPanel closeModal={closeModal} runWhenClosed={(action) => action()} />
    </Provider>,
  );

const show = (count: number) => {
  stateStore.dispatch({ type: 'CHANGE_ISGUEST', isGuest: false });
  stateStore.dispatch({
    type: 'FETCH_DETECTION_PERSON_LIST',
    data: { list: [ann, bob], page: 1, count, shareCount: 0, bindCount: 2, isEnd: true },
  });
  stateStore.dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: 'ann',
    currentBarcode: 'a1',
    currentPerson: ann,
  });
  choices.length = 0;
  closeModal.mockClear();
  renderPanel();
};

stateStore.subscribe(() => choices.push(stateStore.getState().user.currentBarcode));

const current = () => {
  const { currentPersonId, currentBarcode, currentPerson } = stateStore.getState().user;
  return [currentPersonId, currentBarcode, currentPerson?.basic.name];
};

test('a choice changes name, person and barcode together, and the current person nothing', () => {
  show(2);
  fireEvent.press(screen.getByRole('radio', { name: 'ann' }));
  expect(choices).toEqual([]);
  expect(closeModal.mock.calls).toEqual([[]]);

  fireEvent.press(screen.getByRole('radio', { name: 'bob' }));
  expect(new Set(choices)).toEqual(new Set(['b1']));
  expect(current()).toEqual(['bob', 'b1', 'bob']);
  expect(screen.getByRole('radio', { name: 'bob' })).toBeChecked();
});

test.each([
  [20, false],
  [21, true],
])('of %i persons: search field %s', (count, isThere) => {
  show(count);
  expect(!!screen.queryByLabelText('搜索检测人')).toBe(isThere);
});

test('a person found by a search becomes current, with a kit that can be shown', async () => {
  show(21);
  const search = async (text: string) => {
    fireEvent.changeText(screen.getByLabelText('搜索检测人'), text);
    await act(() => jest.advanceTimersByTimeAsync(500));
  };
  jest.mocked(getDetectionPersonListV2).mockRejectedValueOnce({ errorCode: 100000 });
  await search('c');
  expect(screen.queryByLabelText('加载中')).toBeNull();

  jest.spyOn(console, 'warn').mockReturnValue();
  const carl = person('carl', [kit('x', 'NOT_KNOWN'), kit('c1')]);
  jest
    .mocked(getDetectionPersonListV2)
    .mockResolvedValueOnce({ code: 0, data: { list: [carl], count: 1 } } as never);
  fireEvent.press(screen.getByText('搜索失败，点击重试'));
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(screen.queryByRole('radio', { name: 'ann' })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'carl' }));
  expect(current()).toEqual(['carl', 'c1', 'carl']);

  await search('');
  screen.getByRole('radio', { name: 'ann' });
});

test('an empty list that has failed to load offers another try until the examples come', async () => {
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  stateStore.dispatch({ type: 'CHANGE_ISGUEST', isGuest: true });
  jest.mocked(getDetectionPersonListV2).mockRejectedValue({ errorCode: 5000 });
  renderPanel();
  fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  screen.getByText('加载失败，点击重试');
  const sctPersonList = [{ ...ann, isSampleReport: true }];
  act(() => void stateStore.dispatch({ type: 'FETCH_SCT_LIST', data: { sctPersonList } }));
  screen.getByRole('radio', { name: 'ann' });
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
});
