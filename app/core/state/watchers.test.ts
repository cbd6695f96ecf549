import { fetchSctDetail, updateUpgradeEntryInfo } from '@/core/api/personActions';
import { klapp, type NavigationService, processValues } from '@/core/klapp';
import { alertService } from '@/core/overlays/alertService';
import { CLOSING_TIME, mountOverlay } from '@/core/overlays/overlays';
import { registerSession } from '@/core/session';
import { appStorage } from '@/core/storage';
import { feedStore } from '@/core/stores/FeedStore';
import { fetchTabbarReminder } from '@/core/stores/TabbarReminderStore';
import { captureMessage } from '@/platform/crashReporter';
import { stateStore } from './store';
import { person } from './testPersons';
import type { UserState } from './types';
import { startWatchers } from './watchers';

const calls: string[] = [];
const mockCall = (name: string) =>
  jest.fn((argument?: object) => {
    calls.push(argument ? `${name} ${JSON.stringify(argument)}` : name);
  });

jest.mock('@/core/api/personActions', () => ({
  fetchSctDetail: jest.fn(),
  updateUpgradeEntryInfo: jest.fn(),
}));
jest.mock('@/core/stores/TabbarReminderStore', () => ({ fetchTabbarReminder: jest.fn() }));
jest.mock('@/core/storage', () => ({
  appStorage: { save: jest.fn(async () => {}), load: jest.fn(async () => '') },
}));
jest.mock('@/platform/crashReporter', () => ({
  captureMessage: jest.fn(),
  setContext: () => {},
  setTag: () => {},
}));

const alert = jest.spyOn(alertService, 'alert').mockImplementation(() => {});
const clearAlerts = jest.spyOn(feedStore, 'clearResearchAlertsCount');
const push = jest.fn();

const save = (userInfo: Partial<UserState>) =>
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo });

const account = { token: 't', isGuest: false, sctPersonList: [person('a')] };

beforeAll(() => {
  clearAlerts.mockImplementation(mockCall('clearAlerts'));
  jest.mocked(fetchTabbarReminder).mockImplementation(mockCall('badges'));
  jest.mocked(fetchSctDetail).mockImplementation((key) => async () => {
    calls.push(`person ${key.barcode}`);
    throw { errorCode: 5000 };
  });
  jest.mocked(updateUpgradeEntryInfo).mockImplementation(() => async () => {
    calls.push('upgrade');
    return true;
  });
  registerSession({
    putPushInfo: mockCall('push'),
    serviceAgreementAlter: mockCall('agreement'),
  });
  const navigator: Partial<NavigationService> = {
    push,
    getCurrentRouteStack: () => [],
    getCurrentRouteId: () => 'feed/home',
  };
  klapp.navigator = navigator as NavigationService;
  startWatchers();
});

beforeEach(() => {
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  jest.clearAllMocks();
  calls.length = 0;
});

const quiet = ['clearAlerts'];

test.each<[string, Partial<UserState>, string[]]>([
  ['an account with kits', account, [...quiet, 'badges', 'push', 'person B', 'upgrade']],
  [
    'an account without kits',
    { ...account, sctPersonList: [] },
    [...quiet, 'badges', 'push', 'person B'],
  ],
  ['a guest', { token: 't' }, [...quiet, 'badges', 'push']],
])('a new barcode of %s', (_, user, reactions) => {
  save(user);
  calls.length = 0;
  save({ currentBarcode: 'B' });
  expect(calls).toEqual(reactions);
  calls.length = 0;
  save({ currentBarcode: 'B' });
  expect(calls).toEqual([]);
  save({ currentBarcode: '' });
  expect(calls).toEqual(quiet);
});

test('the phone number is put back when storage has lost it', async () => {
  jest.mocked(appStorage.load).mockRejectedValueOnce(new Error('missing'));
  save({ currentBarcode: 'B', phoneNumber: '139' });
  jest.mocked(appStorage.save).mockClear();
  await new Promise(setImmediate);
  expect(appStorage.save).toHaveBeenCalledWith({ key: 'phoneNumber', data: '139' });
});

test('the agreement is asked about after a restored session, not at a login', () => {
  save(account);
  expect(calls).toEqual(['agreement']);
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  calls.length = 0;
  save({ ...account, isGuest: true });
  stateStore.dispatch({ type: 'CHANGE_ISGUEST', isGuest: false });
  expect(calls).toEqual([]);
});

describe('the account prompt', () => {
  const check = (status: boolean) =>
    stateStore.dispatch({ type: 'UPDATE_USER_NAME_AVATAR_STATUS', status });
  const wait = () => jest.advanceTimersByTime(CLOSING_TIME);

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('waits for other questions, comes once and leads to the name', () => {
    save({ phoneNumber: '139', nationCode: '86' });
    const question = mountOverlay('alert', { onClose: () => {} });
    check(false);
    check(false);
    wait();
    expect(alert).not.toHaveBeenCalled();
    question.destroy();
    wait();
    expect(alert).toHaveBeenCalledTimes(1);
    alert.mock.calls[0][2]?.[0].onPress?.('');
    expect(push).toHaveBeenCalledWith('auth/set-name', {
      phoneNumber: '139',
      nationCode: '86',
      type: 'update',
    });
  });

  test('does not come after a logout', () => {
    save({ token: 't' });
    check(false);
    stateStore.dispatch({ type: 'CLEAR_STORE' });
    wait();
    expect(alert).not.toHaveBeenCalled();
  });
});

test('a current person that gets lost is reported once with the trails', () => {
  const paged = { detectionPersons: { list: [person('a')] }, currentPersonId: 'a' };
  save(paged);
  processValues.navRouteList = Array.from({ length: 60 }, (_, index) => `F_${index}`);
  processValues.reduxTypeList = [];
  save({ currentPersonId: '' });
  const [[message]] = jest.mocked(captureMessage).mock.calls;
  const { routeList, ...report } = JSON.parse(message);
  expect(report).toMatchObject({
    type: 'currentPersonId为空',
    reduxTypeList: ['SAVE_USER_INFO'],
    pPersonId: 'a',
    pList: [{ id: 'a', defaultBarcode: 'a-kit', detections: ['a-kit'] }],
  });
  expect([routeList.length, routeList[0]]).toEqual([50, 'F_10']);
  expect([processValues.navRouteList, processValues.reduxTypeList]).toEqual([[], []]);

  save(paged);
  stateStore.dispatch({ type: 'CLEAR_STORE' });
  expect(captureMessage).toHaveBeenCalledTimes(1);
});
