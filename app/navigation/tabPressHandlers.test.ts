import { postHandleLog } from '@/core/api/logs';
import { fetchMessagesUnreadCount } from '@/core/api/messageActions';
import { appEvents, eventType } from '@/core/appEvents';
import { stateStore } from '@/core/state/store';
import { appStorage } from '@/core/storage';
import { tabbarReminderStore } from '@/core/stores/TabbarReminderStore';
import { navigator } from './navigator';
import { tabPressHandlers } from './tabPressHandlers';

// Both requests fail, which must not disturb the handlers.
jest.mock('@/core/api/messageActions', () => ({
  fetchMessagesUnreadCount: jest.fn(() => () => Promise.reject({ errorCode: 1 })),
}));
jest.mock('@/core/api/logs', () => ({
  postHandleLog: jest.fn(() => Promise.reject({ errorCode: 1 })),
}));

const press = (
  key: keyof typeof tabPressHandlers,
  { route = '', ...user }: { route?: string; [field: string]: unknown } = {},
) => {
  const state = stateStore.getState();
  jest.spyOn(stateStore, 'getState').mockReturnValue({
    ...state,
    user: { ...state.user, isGuest: false, userId: 'me', currentBarcode: 'code', ...user },
  });
  jest.spyOn(navigator, 'getCurrentRouteId').mockReturnValue(route);
  tabPressHandlers[key]();
};

afterEach(() => {
  jest.restoreAllMocks();
  jest.clearAllMocks();
});

test.each([
  ['feedTabOnPress', 'feed', 'feed/home', eventType.refreshFeedHome],
  ['buyTabOnPress', 'buy', 'buy/home', eventType.refreshProductHome],
] as const)(
  '%s clears its badge, and refreshes only the home in front',
  (key, badge, home, event) => {
    const refresh = jest.fn();
    const { remove } = appEvents.on(event, refresh);
    tabbarReminderStore.setReminder(badge, 2);
    press(key, { route: 'report/home' });
    expect(tabbarReminderStore.getReminder(badge)).toBe(0);
    expect(refresh).not.toHaveBeenCalled();
    press(key, { route: home });
    expect(refresh).toHaveBeenCalledTimes(1);
    remove();
  },
);

test.each([
  ['reportTabOnPress', {}, { identify: 'code', type: 'click-report-button' }],
  ['reportTabOnPress', { currentBarcode: '' }, undefined],
  ['reportTabOnPress', { isGuest: true }, undefined],
  ['buyTabOnPress', {}, { identify: 'me', type: 'click-buy-button' }],
  ['buyTabOnPress', { isGuest: true }, undefined],
  ['usercenterTabOnPress', {}, { identify: 'me', type: 'click-app-my-button' }],
  ['usercenterTabOnPress', { isGuest: true }, undefined],
] as const)('%s of %j is logged as %j', (key, user, log) => {
  press(key, user);
  expect(jest.mocked(postHandleLog).mock.calls).toEqual(log ? [[log]] : []);
});

test('the user center asks for unread messages of an account and drops the balance dot', () => {
  const save = jest.spyOn(appStorage, 'save').mockResolvedValue();
  press('usercenterTabOnPress', { isGuest: true });
  expect(fetchMessagesUnreadCount).not.toHaveBeenCalled();
  press('usercenterTabOnPress');
  expect(fetchMessagesUnreadCount).toHaveBeenCalledTimes(1);
  expect(save.mock.calls).toEqual(Array(2).fill([{ key: 'isBalanceDotNew', data: 0 }]));
});
