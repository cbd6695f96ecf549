import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { generalizeModal } from '@/components/promotions/generalizeModal';
import { changeIsGuest } from '@/core/api/loginActions';
import { resetReport } from '@/core/api/personActions';
import { appEvents, eventType } from '@/core/appEvents';
import { getOverlays } from '@/core/overlays/overlays';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from '@/navigation/navigator';
import { GeneHome } from './GeneHome';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => mockFocus(effect),
}));
const mockFocus = (effect: () => void) => useEffect(effect, [effect]);
jest.mock('./standard/StandardVersion', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    StandardVersion: ({ homeData }: { homeData: { owner?: string } }) => (
      <Text>{`home ${homeData.owner}`}</Text>
    ),
  };
});
jest.useFakeTimers();

const coupon = jest.spyOn(generalizeModal, 'show').mockImplementation(() => {});
const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});

const paths = {
  home: '/v3/report/guide/modules/group_by_type',
  group: '/v1/ab_test/abtestings/first_view_report_card_show_v1/group_result_info',
  free: '/v1/sct_as/free_upgrade_records/_single_filter_by_type',
  cards: '/v3/report/first_view_report_operators/cards',
  coupon: '/v1/order/page_coupon/bind_pop',
  firstRead: '/api/sct/detection_persons/first_view_date',
  upgradeRead: '/v4/report/update-items/read/upgrade_first_guide/a1',
};

let service: ReturnType<typeof fakeService>;
let replies: Record<string, unknown>;
const countOf = (path: string) =>
  service.requests.filter(({ url }) => url.pathname === path).length;

const gene = (barcode: string, more: object = {}) =>
  kit(barcode, 'GENETIC', {
    hasReport: true,
    product: { ...kit('').product, isOnlineProduct: true, ...more },
  });

const choose = (id: string, more?: object) => {
  stateStore.dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: id,
    currentBarcode: `${id}1`,
    currentPerson: person(id, [gene(`${id}1`, more)]),
  });
  stateStore.dispatch(resetReport());
};

const pass = async (time = 0) => {
  for (let turn = 0; turn < 12; turn += 1) await act(async () => jest.advanceTimersByTime(0));
  await act(async () => jest.advanceTimersByTime(time));
  for (let turn = 0; turn < 12; turn += 1) await act(async () => jest.advanceTimersByTime(0));
};

const show = async () => {
  render(
    <Provider store={stateStore}>
      <GeneHome />
    </Provider>,
  );
  await pass();
};

const leaveGuide = async () => {
  fireEvent.press(screen.getByText('查阅新报告'));
  // The notice fades out and, if it stays, in again.
  for (let step = 0; step < 4; step += 1) await pass(400);
};

beforeEach(() => {
  jest.clearAllMocks();
  replies = {
    [paths.home]: { owner: 'ann' },
    [paths.group]: { canAccessTest: true, groupCode: 'A' },
    [paths.free]: { needAlert: false },
    [paths.cards]: { firstCard: { imgPath: 'first' }, cards: [] },
    [paths.coupon]: { showPop: true, popInfo: { popTitle: 'coupon' } },
    [paths.firstRead]: null,
    [paths.upgradeRead]: null,
  };
  service = fakeService();
  service.answer = async ({ url }) => {
    const data = replies[url.pathname];
    return data === undefined ? { status: 400, body: { code: 4000 } } : { body: { code: 0, data } };
  };
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  stateStore.dispatch(changeIsGuest(false));
  choose('a');
  stateStore.dispatch({
    type: 'FETCH_SCT_LIST',
    data: { sctPersonList: [person('a', [gene('a1')])] },
  });
});

it('shows the welcome page of a new report, then its home', async () => {
  replies[paths.home] = { owner: 'ann', firstViewReport: true };
  await show();
  fireEvent.press(screen.getByText('下一步'));
  await pass();
  expect(screen.getByText('home ann')).toBeTruthy();
  expect(push).not.toHaveBeenCalled();
});

it('shows no welcome pages for a shared person', async () => {
  const shared = person('a', [gene('a1')], { share: { isShare: true } });
  stateStore.dispatch({ type: 'FETCH_SCT_LIST', data: { sctPersonList: [shared] } });
  replies[paths.free] = { needAlert: true };
  replies[paths.home] = { owner: 'ann', firstViewReport: true, upgradeFirstGuideImg: 'new' };
  await show();
  expect(screen.getByText('home ann')).toBeTruthy();
  expect([paths.free, paths.group, paths.cards].map(countOf)).toEqual([0, 0, 0]);
});

it('leads through the cards, and to the coupon unless an upgrade is to be told of', async () => {
  const cards = [{ imgPath: 'one' }];
  replies[paths.cards] = { firstCard: { imgPath: 'first' }, cards, lastCard: { imgPath: 'last' } };
  replies[paths.home] = { firstViewReport: true };
  await show();
  fireEvent.press(screen.getByText('下一步'));
  const [route, params] = push.mock.lastCall as [string, any];
  expect(route).toBe('report/first-enter');
  expect(params).toMatchObject({ imageList: cards, lastCard: { imgPath: 'last' } });
  params.onCompleted();
  await pass(400);
  await pass(400);
  expect(coupon).toHaveBeenCalledTimes(1);

  replies[paths.home] = { firstViewReport: true, upgradeFirstGuideImg: 'guide' };
  appEvents.emit(eventType.reportHomeNeedUpdate);
  await pass();
  params.onCompleted();
  await pass(400);
  await pass(400);
  expect(coupon).toHaveBeenCalledTimes(1);
});

it('shows no welcome page to the other test group', async () => {
  replies[paths.home] = { owner: 'ann', firstViewReport: true };
  replies[paths.group] = { canAccessTest: true, groupCode: 'B' };
  await show();
  expect(screen.getByText('home ann')).toBeTruthy();
});

it('tells of both upgrades, one after the other, and brings one coupon', async () => {
  replies[paths.free] = { needAlert: true };
  replies[paths.home] = { owner: 'ann', upgradeFirstGuideImg: 'guide' };
  await show();
  await leaveGuide();
  expect(coupon).not.toHaveBeenCalled();
  expect(getOverlays()).toEqual([]);
  await leaveGuide();
  expect(screen.getByText('home ann')).toBeTruthy();
  expect(coupon).toHaveBeenCalledTimes(1);
});

it('brings no coupon until the service has noted that the upgrade notice was read', async () => {
  replies[paths.home] = { upgradeFirstGuideImg: 'guide' };
  delete replies[paths.upgradeRead];
  await show();
  await leaveGuide();
  expect(screen.getByText('查阅新报告')).toBeTruthy();
  expect(coupon).not.toHaveBeenCalled();
});

it('asks for no coupon when the session has ended on the way to it', async () => {
  replies[paths.home] = { upgradeFirstGuideImg: 'guide' };
  const { answer } = service;
  service.answer = (request) => {
    if (request.url.pathname === paths.upgradeRead) stateStore.dispatch({ type: 'CLEAR_STORE' });
    return answer(request);
  };
  await show();
  await leaveGuide();
  expect(countOf(paths.upgradeRead)).toBe(1);
  expect(countOf(paths.coupon)).toBe(0);
});

it('asks for neither the test group nor a free upgrade for a guest', async () => {
  stateStore.dispatch(changeIsGuest(true));
  replies[paths.home] = { owner: 'example' };
  await show();
  expect(screen.getByText('home example')).toBeTruthy();
  expect([paths.group, paths.free].map(countOf)).toEqual([0, 0]);
});

it.each([
  [['standard', 'disease'], '27 项检测'],
  [['pregnancy', 'child36'], '27 项检测'],
  [['sport18', 'child36'], '36项儿童成长基因检测'],
  [['disease', 'sport18'], '18项运动基因检测'],
  [['heartDisease', 'disease'], '常见病风险基因检测'],
  [['heartDisease', 'sport15'], '心脏骤停专项检测'],
  [['twoCancer'], '女性两癌风险基因检测'],
  [['sport15'], '产品升级计划，解锁更多功能'],
  [['sport15', 'dreams'], '立即更新'],
])('shows the home for a product with %j', async (supportSubmodules, text) => {
  choose('b', { supportSubmodules, primerIdentification: 'PCR' });
  replies['/v4/report/modules'] = { list: [{ id: '1', name: 'disease', total: 27 }] };
  replies['/api/report/index'] = { list: [{ id: '1', name: 'disease', total: 27 }] };
  await show();
  expect(screen.getByText(text)).toBeTruthy();
});

it('keeps the home through a refresh that fails, but never for another person', async () => {
  await show();
  delete replies[paths.home];
  appEvents.emit(eventType.reportHomeNeedUpdate);
  await pass();
  expect(screen.getByText('home ann')).toBeTruthy();
  expect(countOf(paths.home)).toBe(2);

  await act(async () => choose('b'));
  expect(screen.queryByText(/^home/)).toBeNull();
  await pass();
  expect(screen.getByText('重新加载')).toBeTruthy();
  replies[paths.home] = { owner: 'bob' };
  fireEvent.press(screen.getByText('重新加载'));
  await pass();
  expect(screen.getByText('home bob')).toBeTruthy();
});
