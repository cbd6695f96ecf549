import { createHmac } from 'node:crypto';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { OverlayHost } from '@/components/overlays/OverlayHost';
import { alertService } from '@/core/overlays/alertService';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { settings } from '@/core/settings';
import { appStorage } from '@/core/storage';
import { downloadAppPackage, installAppPackage } from '@/platform/appPackage';
import * as distribution from '@/platform/distribution';
import { openUrl } from '@/platform/systemLinks';
import { checkUpdate } from './checkUpdate';

jest.mock('@/platform/distribution', () => ({
  __esModule: true,
  channelName: '',
  isMarketBuild: false,
}));
jest.mock('@/platform/device', () => ({
  device: { os: 'android', buildNumber: 100, packageId: 'com.kelpa.app' },
}));
jest.mock('@/platform/appPackage', () => ({
  canUpdateInApp: true,
  downloadAppPackage: jest.fn(),
  needsInstallSetting: async () => false,
  appPackageExists: async () => true,
  installAppPackage: jest.fn(async () => {}),
}));
jest.mock('@/platform/systemLinks', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/core/requests/mainHttpClient', () => ({ mainHttpClient: { get: jest.fn() } }));

const get = jest.mocked(mainHttpClient.get) as jest.Mock;
const build = distribution as { channelName: string; isMarketBuild: boolean };
const download = jest.mocked(downloadAppPackage);

const offer = {
  needRemind: true,
  updateContent: '首页更快了',
  channelUrl: 'https://files.example.com/kelpa.apk',
  forceUpdate: false,
  newAppVersion: 101,
  updateChannel: 0,
};

const market = { host: 'https://market.example.com', clientId: 'id', clientSecret: 'secret' };

/** Lets the service offer an update to an app that has just started. */
const start = async (changes: object = {}, marketReply: object = {}) => {
  get.mockImplementation(async (url: string) => {
    if (url.endsWith('/update-remind')) return { code: 0, data: { ...offer, ...changes } };
    if (url.endsWith('/token')) return { code: 0, data: { access_token: 'pass' } };
    return marketReply;
  });
  await checkUpdate();
  await act(() => jest.advanceTimersByTimeAsync(500));
};

const isOffered = () => screen.queryByText('发现新版本') !== null;
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(async () => {
  jest.useFakeTimers();
  Object.assign(build, { channelName: '', isMarketBuild: false });
  render(<OverlayHost />);
  // What the test before has left open.
  act(alertService.destroy);
  await act(() => jest.advanceTimersByTimeAsync(500));
  const leftOpen = screen.queryByLabelText('关闭');
  if (leftOpen) fireEvent.press(leftOpen);
  await act(() => jest.advanceTimersByTimeAsync(3000));
  Object.assign(settings.market, market);
});

afterEach(async () => {
  await appStorage.remove({ key: 'hideUpdateVersion' });
  jest.useRealTimers();
});

test.each([
  ['the service does not remind', { needRemind: false }, undefined, false],
  ['nothing was hidden', {}, undefined, true],
  ['this version was hidden', {}, 101, false],
  ['an earlier version was hidden', {}, 100, true],
])('when %s', async (_, changes, hidden, expected) => {
  if (hidden) await appStorage.save({ key: 'hideUpdateVersion', data: hidden });
  await start(changes);
  expect(isOffered()).toBe(expected);
});

test.each([
  ['has no newer build', { status: '200', result: { fullVersionCode: 100 } }, false],
  ['has the new build', { status: '200', result: { fullVersionCode: '101' } }, true],
  ['gives no answer', { status: '500' }, true],
])('in a build for the maker’s market that %s', async (_, reply, expected) => {
  build.isMarketBuild = true;
  await start({}, reply);
  expect(isOffered()).toBe(expected);

  const [url, { headers }] = get.mock.lastCall;
  expect(url).toBe('https://market.example.com/selfupdate/query/version');
  const text = `access_token=pass&timestamp=${headers['X-Client-Send-Utc-Ms']}&nonce=${headers['X-Nonce']}&pkg=com.kelpa.app`;
  expect(headers['X-Api-Sign']).toBe(createHmac('sha256', 'secret').update(text).digest('hex'));
});

test('without credentials the market is not asked', async () => {
  build.isMarketBuild = true;
  settings.market.clientSecret = '';
  get.mockClear();
  await start();
  expect(get).toHaveBeenCalledTimes(1);
  expect(isOffered()).toBe(true);
});

test('downloads, shows how far it is and installs the very file', async () => {
  let end = (_file: string) => {};
  download.mockImplementation((_url, onProgress) => {
    onProgress({ receivedBytes: 1, totalBytes: 3 });
    return new Promise((resolve) => {
      end = resolve;
    });
  });
  await start();
  await press('立即更新');
  await press('下载中 33.3%');
  act(() => fireEvent.press(screen.getByLabelText('关闭')));
  expect(download).toHaveBeenCalledTimes(1);
  expect(isOffered()).toBe(true);

  await act(async () => end('file:///cache/kelpa.apk'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(installAppPackage).toHaveBeenCalledWith('file:///cache/kelpa.apk');
  expect(screen.getByText('立即更新')).toBeTruthy();
});

test('a failed download says so and can be tried again', async () => {
  download.mockRejectedValue(new Error('no network'));
  await start();
  await press('立即更新');
  expect(screen.getByText('下载失败')).toBeTruthy();
  expect(screen.getByText('立即更新')).toBeTruthy();
});

test('an unknown way of updating leads to the official page', async () => {
  build.channelName = 'shop & co';
  await start({ updateChannel: 7 });
  await press('立即更新');
  expect(jest.mocked(openUrl).mock.lastCall?.[0]).toMatch(
    /\/download\.html\?channel=shop%20%26%20co$/,
  );
});

test('a mandatory update shows though it was hidden, and can’t be left', async () => {
  await appStorage.save({ key: 'hideUpdateVersion', data: 101 });
  const addListener = jest.spyOn(BackHandler, 'addEventListener');
  await start({ forceUpdate: true });
  expect(isOffered()).toBe(true);
  expect(screen.queryByLabelText('关闭')).toBeNull();
  expect(screen.queryByText('不再提醒')).toBeNull();
  expect(addListener.mock.lastCall?.[1]()).toBe(true);
});
