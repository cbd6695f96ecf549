import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { Provider } from 'react-redux';
import { fetchSingleDescription } from '@/core/api/content';
import { appEvents, eventType } from '@/core/appEvents';
import { stateStore } from '@/core/state/store';
import { tabbarConfigStore } from '@/core/stores/TabbarConfigStore';
import { tabbarReminderStore } from '@/core/stores/TabbarReminderStore';
import { BottomTabItem } from './BottomTabItem';

jest.mock('@/core/api/content', () => ({ fetchSingleDescription: jest.fn() }));

const tab = (tabName: string, user: object = {}, focused = false) => {
  const state = { user: { isGuest: false, sctPersonList: [{ id: 'own' }], ...user } };
  return (
    <Provider store={{ ...stateStore, getState: () => state } as any}>
      <BottomTabItem tabName={tabName} focused={focused} />
    </Provider>
  );
};

afterEach(() => act(() => appEvents.emit(eventType.CLEAR_STORE)));

test('a guest and a user without own persons see that the reports are examples', () => {
  render(tab('reportStack', { isGuest: true }));
  expect(screen.getByText('健康示例')).toBeTruthy();
  render(tab('ancestorStack', { sctPersonList: [{ isSampleReport: true }] }));
  expect(screen.getByText('祖源示例')).toBeTruthy();
  render(tab('buyStack', { isGuest: true }));
  expect(screen.getByText('购买')).toBeTruthy();
  render(tab('reportStack'));
  expect(screen.getByText('健康')).toBeTruthy();
});

test('follows the badge numbers and the server’s look, and draws nothing for an unknown tab', async () => {
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  jest.mocked(fetchSingleDescription).mockResolvedValue({
    code: 0,
    data: {
      content: JSON.stringify([
        { name: 'buyStack', label: '商城', selectedIcon: 'https://h/on.png', remindKey: 'shop' },
      ]),
    },
  });
  render(tab('buyStack', {}, true));
  expect(screen.queryByTestId('badge:buyStack')).toBeNull();
  act(() => tabbarReminderStore.setReminder('buy', 3));
  expect(screen.getByTestId('badge:buyStack')).toBeTruthy();
  expect(screen.queryByText('3')).toBeNull();

  await act(() => tabbarConfigStore.fetchConfig());
  expect(screen.getByText('商城')).toBeTruthy();
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: 'https://h/on.png' });
  expect(screen.queryByTestId('badge:buyStack')).toBeNull();

  expect(render(tab('noStack')).toJSON()).toBeNull();
});
