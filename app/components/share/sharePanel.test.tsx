import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { appConstants } from '@/core/constants';
import { toastService } from '@/core/overlays/toastService';
import { fakeService } from '@/core/requests/fakeService';
import { navigator } from '@/navigation/navigator';
import { chatPlatform } from '@/platform/chatPlatform';
import { addLog } from '@/platform/logService';
import { OverlayHost } from '../overlays/OverlayHost';
import { downloadAndSaveImage } from './downloadAndSaveImage';
import { type SharePanelOptions, sharePanel } from './sharePanel';

jest.mock('../MultiColorIcon', () => ({ MultiColorIcon: () => null }));
jest.mock('./downloadAndSaveImage', () => ({ downloadAndSaveImage: jest.fn() }));
jest.mock('@/platform/logService', () => ({ addLog: jest.fn(async () => {}) }));
jest.useFakeTimers();

const toast = jest.spyOn(toastService, 'show').mockImplementation(() => {});
const share = jest.spyOn(chatPlatform, 'share');
const push = jest.spyOn(navigator, 'push').mockReturnValue();
const channel = appConstants.bottomPopupChannel;

let service: ReturnType<typeof fakeService>;

const settle = () => act(() => jest.advanceTimersByTimeAsync(1500));
const show = async (options: SharePanelOptions) => {
  act(() => sharePanel.show(options));
  await settle();
};
const press = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));
const labels = () =>
  screen
    .queryAllByRole('button')
    .map((button) => button.props.accessibilityLabel)
    .filter((label) => label && label !== '关闭');

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
  service = fakeService();
  share.mockResolvedValue();
  jest.mocked(downloadAndSaveImage).mockResolvedValue('');
  jest.spyOn(navigator, 'getCurrentRouteId').mockReturnValue('web/page');
  jest.spyOn(navigator, 'getCurrentRouteStack').mockReturnValue([]);
  render(<OverlayHost />);
});

test.each<[string[] | undefined, string[]]>([
  [undefined, ['微信', '朋友圈', '保存到相册']],
  [[channel.WEIXIN_FRIEND], []],
  [
    [channel.WEIBO, channel.SAVE_TO_ALBUM, channel.WEIXIN_FRIEND],
    ['微信', '保存到相册'],
  ],
  [
    [channel.REFRESH_WEBVIEW, channel.SWITCH_BARCODE],
    ['切换检测人', '刷新'],
  ],
])('channels %j show as %j', async (shareChannels, shown) => {
  await show({ shareChannels });
  expect(labels()).toEqual(shown);
});

test.each([
  ['保存到相册', true, '保存成功', 'saveToAlbum'],
  ['保存到相册', false, '保存失败', 'saveToAlbum'],
  ['微信', true, '分享成功', 'weixin'],
  ['朋友圈', false, '分享失败', 'timeline'],
])(
  '%s, succeeding %s: "%s", once however fast it is tapped',
  async (label, isFine, message, end) => {
    if (!isFine) {
      share.mockRejectedValue(new Error('-2'));
      jest.mocked(downloadAndSaveImage).mockRejectedValue(new Error());
    }
    const [shareSuccessCb, shareFailCb] = [jest.fn(), jest.fn()];
    await show({ imgUri: '/cache/a.jpg', shareSuccessCb, shareFailCb });
    press(label);
    press(label);
    await settle();

    expect(toast.mock.calls).toEqual([[{ message, type: isFine ? 'success' : 'warn' }]]);
    expect((isFine ? shareSuccessCb : shareFailCb).mock.calls).toEqual([[end]]);
    expect((isFine ? shareFailCb : shareSuccessCb).mock.calls).toEqual([]);
    expect(labels()).toEqual([]);
    const reports = service.requests.filter(({ url }) => url.pathname.endsWith('/share_channel'));
    expect(reports).toHaveLength(1);
    expect(JSON.parse(reports[0].body!).channel).toBe(appConstants.shareTypeRev[end]);
  },
);

test('a page can be asked to share itself; its menu closes and acts', async () => {
  const [wechatClickCb, webviewRefreshCb, switchPersonCb] = [jest.fn(), jest.fn(), jest.fn()];
  const options = {
    shareChannels: Object.values(channel),
    isNeedChannelCbEvent: true,
    wechatClickCb,
    webviewRefreshCb,
    switchPersonCb,
  };
  await show(options);
  press('微信');
  await settle();
  expect(wechatClickCb).toHaveBeenCalledTimes(1);
  expect(share).not.toHaveBeenCalled();
  expect(service.requests).toEqual([]);

  await show(options);
  press('刷新');
  await settle();
  expect(webviewRefreshCb).toHaveBeenCalledTimes(1);
  expect(labels()).toEqual([]);

  await show(options);
  press('切换检测人');
  await settle();
  expect(push).toHaveBeenCalledWith('sct/switch', { switchPersonCb });
});

test('secrets and results of the screen stay out of the share’s record', async () => {
  jest.spyOn(navigator, 'getCurrentRouteStack').mockReturnValue([
    {
      routeName: 'buy/banner-webview',
      params: {
        barcode: 'K1',
        url: 'https://web.example.com/a?token=secret&id=1',
        authCode: 'secret',
        userName: 'secret',
        report: { risk: 'secret' },
      },
    },
  ]);
  await show({
    webpageUrl: 'https://web.example.com/a',
    shareData: {
      shareId: 's1',
      bizPurpose: '关注公众号',
      ticket: 'secret',
      link: 'a?identify=secret',
    },
  });
  press('微信');
  await settle();

  const [topic, record] = jest.mocked(addLog).mock.lastCall!;
  expect(topic).toBe('SHARE_SUCCESS');
  expect(JSON.stringify(record)).not.toContain('secret');
  expect(record).toMatchObject({
    purpose: { purpose: '关注公众号' },
    params: {
      shareWay: '链接',
      shareChannel: '微信好友',
      shareId: 's1',
      barcode: 'K1',
      routeParams: { barcode: 'K1', url: 'https://web.example.com/a?id=1' },
    },
  });
  expect(service.last.body).toBe('{"channel":"微信好友","shareId":"s1"}');
});
