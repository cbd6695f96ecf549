import { sharePanel } from '@/components/share/sharePanel';
import { appConstants } from '@/core/constants';
import { klapp } from '@/core/klapp';
import { type GuideTipsOptions, guideTipsPopup } from '@/core/overlays/guideTipsPopup';
import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { ignoreRegisterList } from './handlerLists';
import { getHeaderComponent, type HeaderConfig } from './header';
import { getToken, resetData } from './hub';
import { showModalsHandle } from './pageNotices';
import { popWebviewMenu } from './webMenu';

klapp.navigator = navigator;
beforeEach(resetData);
afterEach(() => jest.restoreAllMocks());

const signIn = (user: object) => {
  const state = stateStore.getState();
  jest.spyOn(stateStore, 'getState').mockReturnValue({
    ...state,
    user: { ...state.user, token: 'own', isGuest: false, ...user },
  });
};

const withKit = { sctPersonList: [{ id: 'p1', isSampleReport: false }] };
const { exampleToken } = appConstants;

test.each([
  ['report/detail/webview', { isGuest: true }, exampleToken],
  ['v2/report/drug/detail', {}, exampleToken],
  ['newuser/web-page', {}, exampleToken],
  ['v2/report/drug/detail', withKit, 'own'],
  ['buy/banner-webview', { isGuest: true }, 'own'],
  ['usercenter/legal', withKit, ''],
])('the token for a page on %s of a user with %j', (routeKey, user, token) => {
  signIn(user);
  expect(getToken(false, routeKey)).toBe(token);
  expect(getToken(true, routeKey)).toBe('');
});

test('the menus offer what the page has asked for', () => {
  const show = jest.spyOn(sharePanel, 'show').mockImplementation();
  const offered = (type: 'menu' | 'shareButton') => {
    popWebviewMenu(type);
    return show.mock.lastCall?.[0].shareChannels;
  };
  expect(offered('menu')).toEqual(['refreshWebview']);
  ignoreRegisterList.initPopupMenu({ menuTypes: ['switchBarcode', 'setWebviewTextSize'] });
  ignoreRegisterList.initPopupShare({ menuTypes: ['weixin', 'switchBarcode', 'saveToAlbum'] });
  expect(offered('menu')).toEqual(['switchBarcode', 'setWebviewTextSize']);
  expect(offered('shareButton')).toEqual(['weixin', 'saveToAlbum']);
  ignoreRegisterList.initPopupShare({});
  expect(offered('shareButton')).toEqual(['refreshWebview']);
});

test('closing a notice shows the next; a pressed button leaves it for the next visit', () => {
  const shown: GuideTipsOptions[] = [];
  jest.spyOn(guideTipsPopup, 'show').mockImplementation((options) => shown.push(options));
  const titles = () => shown.map(({ title }) => title);

  ignoreRegisterList.showModals([{ title: 'a' }, { title: 'b' }, { title: 'c' }]);
  shown[0].handlePressClose?.();
  expect(titles()).toEqual(['a', 'b']);
  shown[1].handlePress?.('', undefined);
  expect(titles()).toEqual(['a', 'b']);
  showModalsHandle();
  showModalsHandle();
  expect(titles()).toEqual(['a', 'b', 'c']);
});

test.each<[HeaderConfig, unknown, unknown]>([
  [{}, '', 'placeholder'],
  [{ middle: { type: 'title', params: 'T' }, right: { type: 'menu' } }, 'T', 'menu'],
  [
    { middle: { type: 'avatarText' }, right: { type: 'shareButton', params: {} } },
    { type: 'avatarText', params: { avatarUrl: 'A', name: 'N' } },
    'iconBtn',
  ],
  [
    { middle: { type: 'x' }, right: { type: 'shareButton', params: { text: 'S' } } },
    '',
    'textButton',
  ],
  [{ middle: { type: 'title', params: { a: 1 } } }, '', 'placeholder'],
  [{ middle: 'M', right: 'nonsense' as never }, 'M', 'placeholder'],
  [{ middle: 'M', right: [null as never, { type: 'blueButton' }] }, 'M', 'placeholder,blueButton'],
])('the bar that a page describes with %j', (headerConfig, middle, rightTypes) => {
  const personInfo = { basic: { avatar: 'A', name: 'N' } } as never;
  const bar = getHeaderComponent({ headerConfig, personInfo });
  expect(bar.middle).toEqual(middle);
  const right = [bar.right].flat() as { type: string; params?: { onPress?: () => void } }[];
  expect(right.map(({ type }) => type).join()).toBe(rightTypes);
});
