import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { generalizeModal } from '@/components/promotions/generalizeModal';
import { changeIsGuest } from '@/core/api/loginActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import type { Detection } from '@/core/types';
import { navigator } from '@/navigation/navigator';
import { ReportHome } from './ReportHome';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => mockFocus(effect),
}));
const mockFocus = (effect: () => void) => useEffect(effect, [effect]);
jest.mock('./GeneHome', () => {
  const { Text } = jest.requireActual('react-native');
  return { GeneHome: () => <Text>gene home</Text> };
});

jest.useFakeTimers();

const coupon = jest.spyOn(generalizeModal, 'show').mockImplementation(() => {});
const resetRouteStack = jest.spyOn(navigator, 'resetRouteStack').mockImplementation(() => {});

const choose = (id: string, ...types: string[]) => {
  const detections: Detection[] = types.map((type) => kit(`${id} ${type}`, type));
  const currentPerson = person(id, detections);
  stateStore.dispatch({ type: 'FETCH_SCT_LIST', data: { sctPersonList: [currentPerson] } });
  stateStore.dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: id,
    currentBarcode: '',
    currentPerson,
  });
};

const show = async () => {
  render(
    <Provider store={stateStore}>
      <ReportHome />
    </Provider>,
  );
  await act(async () => {});
};

const isChosen = (name: string) =>
  screen.getAllByRole('tab', { name })[0].props.accessibilityState?.selected;
const emptyLists = () => screen.queryAllByText('暂无健康信息可查看').length;

let showPop: boolean;
beforeEach(() => {
  jest.clearAllMocks();
  showPop = false;
  fakeService().answer = () => ({ body: { code: 0, data: { showPop } } });
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  stateStore.dispatch(changeIsGuest(false));
});

it('shows a single report without tabs, and nothing to a person without any', async () => {
  choose('ann', 'GENETIC');
  await show();
  expect(screen.getByText('gene home')).toBeTruthy();
  expect(screen.queryByRole('tab')).toBeNull();

  await act(async () => choose('bob'));
  expect(screen.getByText('暂无健康信息可查看')).toBeTruthy();
  fireEvent.press(screen.getByText('去购买'));
  expect(resetRouteStack).toHaveBeenCalledWith([{ routeName: 'buy/home' }]);
});

it('sells nothing to a person whose test the app can’t know before the list of products comes', async () => {
  choose('ann', 'TOMORROW');
  await show();
  expect(screen.getByText('暂未找到你的数据，请稍后再试')).toBeTruthy();
});

it('lists three tabs and more in a panel, and begins anew with another person', async () => {
  choose('ann', 'GENETIC', 'HP');
  await show();
  expect(screen.queryByLabelText('全部报告')).toBeNull();
  expect(emptyLists()).toBe(0);

  await act(async () => choose('ann', 'GENETIC', 'HP', 'HPV'));
  fireEvent.press(screen.getByLabelText('全部报告'));
  await act(async () => jest.advanceTimersByTime(400));
  fireEvent.press(screen.getAllByText('HPV分型检测').at(-1) as never);
  await act(async () => {});
  expect(isChosen('HPV分型检测')).toBe(true);
  expect(emptyLists()).toBe(1);

  await act(async () => choose('bob', 'GENETIC', 'HP', 'HPV'));
  expect(isChosen('遗传基因')).toBe(true);
});

it.each([
  [false, 1],
  [true, 0],
])('brings a coupon of the campaign; to a guest (%s) none', async (isGuest, count) => {
  showPop = true;
  stateStore.dispatch(changeIsGuest(isGuest));
  choose('ann', 'GENETIC');
  await show();
  await act(async () => {});
  jest.advanceTimersByTime(400);
  expect(coupon).toHaveBeenCalledTimes(count);
});
