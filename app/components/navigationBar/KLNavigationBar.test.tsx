import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { tracker } from '@/navigation/tracker';
import { sharePanel } from '../share/sharePanel';
import { spliceImgAndOpenSharePanelV2 } from '../share/spliceImgAndOpenSharePanel';
import { KLNavigationBar, type KLNavigationBarProps } from './KLNavigationBar';
import type { NavBarRecord } from './NavBarItem';

jest.mock('../IconFont', () => ({ IconFont: () => null }));
jest.mock('../share/sharePanel', () => ({ sharePanel: { show: jest.fn() } }));
jest.mock('../share/spliceImgAndOpenSharePanel');
jest.mock('@/navigation/tracker');

const pop = jest.spyOn(navigator, 'pop').mockReturnValue();
const push = jest.spyOn(navigator, 'push').mockReturnValue();

beforeEach(() => jest.clearAllMocks());

const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

test('the back item leaves the screen unless it has an action of its own', () => {
  const onPress = jest.fn();
  render(<KLNavigationBar left="back" />);
  press('返回');
  expect(pop).toHaveBeenCalledTimes(1);

  screen.rerender(<KLNavigationBar left={[{ type: 'back', params: { onPress } }]} />);
  press('返回');
  expect(onPress).toHaveBeenCalledWith();
  expect(pop).toHaveBeenCalledTimes(1);
});

test.each<[string, NavBarRecord, unknown[] | undefined]>([
  ['the report search', { type: 'searchBar' }, ['report/search', { module: 'Report' }]],
  [
    'the community search',
    { type: 'searchBar', params: { searchModule: 'community' } },
    ['community/search', undefined],
  ],
  [
    'nothing for an unknown module',
    { type: 'searchBar', params: { searchModule: 'toString' as 'report' } },
    undefined,
  ],
])('a search bar opens %s', (_case, bottom, pushed) => {
  render(<KLNavigationBar bottom={bottom} />);
  fireEvent.press(screen.getByLabelText('搜索'));
  expect(push.mock.calls).toEqual(pushed ? [pushed] : []);
});

test('the menu shares a picture of the view it is given, or opens the panel without one', async () => {
  const view = { current: {} };
  const showMenu = async (params?: object) => {
    render(<KLNavigationBar right={{ type: 'menu', params }} />);
    press('更多');
    await act(async () => {});
  };
  await showMenu();
  const shareChannels = ['weixin', 'timeline', 'saveToAlbum', 'switchBarcode'];
  expect(sharePanel.show).toHaveBeenCalledWith({ shareChannels });

  await showMenu({ childrenRef: () => null });
  expect(tracker).not.toHaveBeenCalled();
  await showMenu({ childrenRef: () => view, shareChannels: ['weixin'] });
  expect(tracker).toHaveBeenCalledTimes(1);
  expect(jest.mocked(spliceImgAndOpenSharePanelV2).mock.calls).toEqual([
    [expect.objectContaining({ nodeRefList: [view], shareChannels: ['weixin'] })],
  ]);
  expect(sharePanel.show).toHaveBeenCalledTimes(1);
});

const handlePress = jest.fn();
const bell: NavBarRecord = {
  type: 'iconBtn',
  params: { icon: 'ic_26_notifications', handlePress },
};

test.each<[string, KLNavigationBarProps, { isThere: boolean; isPressed: boolean }]>([
  ['shown', {}, { isThere: true, isPressed: true }],
  ['hidden by its own flag', { isShowRight: false }, { isThere: true, isPressed: false }],
  ['hidden with all', { isShowAll: false }, { isThere: false, isPressed: false }],
  [
    'shown though all are hidden',
    { isShowAll: false, isShowRight: true },
    { isThere: true, isPressed: true },
  ],
  ['in a bar that is away', { isHideHeader: true }, { isThere: true, isPressed: false }],
])('a group %s', (_case, flags, { isThere, isPressed }) => {
  render(<KLNavigationBar right={bell} {...flags} />);
  const item = screen.queryByLabelText('消息', { includeHiddenElements: true });
  expect(!!item).toBe(isThere);
  if (item) fireEvent.press(item);
  expect(handlePress).toHaveBeenCalledTimes(isPressed ? 1 : 0);
});

test('what a web page sends and this version does not know leaves an empty place', () => {
  const unknown = [{ type: 'constructor' }, null, '?', { type: 'title' }] as never;
  render(<KLNavigationBar left={unknown} middle={{} as never} right={null as never} />);
  expect(screen.queryAllByRole('button')).toEqual([]);
});
