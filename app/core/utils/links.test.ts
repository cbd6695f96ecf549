import { environment } from '../environment';
import { klapp } from '../klapp';
import { alertService } from '../overlays/alertService';
import {
  getUrlParams,
  isPrivateURL,
  isURL,
  pageJump,
  rAviziAvatarUrl,
  updateUrlParams,
} from './links';

describe('getUrlParams', () => {
  test.each([
    ['https://a.example', {}],
    ['https://a.example/?', {}],
    ['https://a.example/?a=1&b=%E5%A5%BD&a=2#c=3', { a: '2', b: '好' }],
    ['kl://dl/x?a=1=2&b', { a: '1', b: undefined }],
    [
      'kl://dl/x?a=1&url=https://b.example/?c=2=3&d=4',
      { a: '1', url: 'https://b.example/?c=2=3&d=4' },
    ],
    ['kl://dl/x?a=100%&b=%E5', { a: '100%', b: '%E5' }],
  ])('of %s', (url, fields) => {
    expect(getUrlParams(url)).toEqual(fields);
  });
});

test.each([
  [
    'https://a.example/p?a=1&b=2',
    { b: '', c: null, d: undefined },
    'https://a.example/p?a=1&c=null',
  ],
  ['https://a.example/p?a=1', { a: '' }, 'https://a.example/p'],
  ['https://a.example/p', { a: 0 }, 'https://a.example/p?a=0'],
  [undefined, { a: 1 }, ''],
])('updateUrlParams of %s with %j', (url, fields, updated) => {
  expect(updateUrlParams(url, fields)).toBe(updated);
});

test('web addresses', () => {
  const good = ['http://a.example', ' https://a-b.c_d.example/x?y#z '];
  const bad = [
    'HTTP://a.example',
    'https://localhost',
    'https://a.example:80/',
    'x https://a.example',
  ];
  expect(good.filter((text) => !isURL(text))).toEqual([]);
  expect(bad.filter(isURL)).toEqual([]);
  expect(isPrivateURL(` ${environment.webUrl}/page `)).toBe(true);
  expect([isURL(''), isPrivateURL('')]).toEqual(['', '']);
});

test('pageJump resets to a tab, pushes anything else, and ignores other schemes', () => {
  const calls: unknown[] = [];
  klapp.navigator = {
    push: (...target: unknown[]) => calls.push(['push', ...target]),
    resetRouteStack: (routes: unknown) => calls.push(['reset', routes]),
  } as unknown as typeof klapp.navigator;
  const tabs = [{ initialRouteName: 'feed/home' }];

  pageJump('kl://dl/feed/home?a=1', {}, tabs);
  pageJump('kl://dl/sct/detail?id=1&from=link', { from: 'push' }, tabs);
  pageJump('https://dl/feed/home', {}, tabs);
  expect(calls).toEqual([
    ['reset', [{ routeName: 'feed/home' }]],
    ['push', 'sct/detail', { id: '1', from: 'push' }],
  ]);
});

describe('rAviziAvatarUrl', () => {
  const defaultGradient = { start_color: '#3d5afe', end_color: '#ff5252' };

  test.each([
    ['https://a.example/a.png', 'https://a.example/a.png'],
    [
      'avatar:///v1?start_color=#111111&end_color=#222222',
      { start_color: '#111111', end_color: '#222222' },
    ],
    ['avatar:///v1', defaultGradient],
    ['avatar:///v1?start_color=#111111&end_color=undefined', defaultGradient],
    ['avatar:///v2?start_color', defaultGradient],
    ['file:///a.png', ''],
    [undefined, ''],
  ])('of %s', (link, avatar) => {
    expect(rAviziAvatarUrl(link)).toEqual(avatar);
  });

  test('asks once for a newer app when it does not know the version', () => {
    const alert = jest.spyOn(alertService, 'alert').mockImplementation();
    expect(rAviziAvatarUrl('avatar:///v2?start_color=#111111')).toEqual(defaultGradient);
    expect(alert).toHaveBeenCalledTimes(1);
  });
});
