import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { toastService } from '@/core/overlays/toastService';
import { chatPlatform } from '@/platform/chatPlatform';
import { screenShot } from './capture';
import { downloadAndSaveImage } from './downloadAndSaveImage';
import { ShareBottomBar } from './ShareBottomBar';
import { shareDataReport } from './shareDataReport';

jest.mock('./capture');
jest.mock('./downloadAndSaveImage');
jest.mock('./shareDataReport');
jest.mock('@/platform/chatPlatform', () => ({ chatPlatform: { share: jest.fn() } }));

const capture = jest.mocked(screenShot);
const save = jest.mocked(downloadAndSaveImage);
const share = jest.mocked(chatPlatform.share);
const events: string[] = [];
const poster = { current: 'poster' };

const press = async (label: string) => {
  render(
    <ShareBottomBar
      getNodeRefs={() => poster}
      shareData={{ shareId: 's1' }}
      successCb={() => events.push('successCb')}
      failCb={() => events.push('failCb')}
    />,
  );
  await act(async () => {
    fireEvent.press(screen.getByRole('button', { name: label }));
  });
};

beforeEach(() => {
  jest.clearAllMocks();
  events.length = 0;
  jest
    .spyOn(toastService, 'show')
    .mockImplementation(({ type, message }) => void events.push(`${type} ${message}`));
  capture.mockResolvedValue(['poster.jpg']);
});

test.each([
  ['保存到相册', true, ['successCb', 'success 保存成功']],
  ['保存到相册', false, ['failCb', 'warn 保存失败']],
  ['微信', true, ['successCb', 'success 分享成功']],
  ['朋友圈', false, ['failCb', 'warn 分享失败']],
])('%s, with success %s, tells the host first and then the user', async (label, isGood, told) => {
  for (const send of [save, share] as jest.Mock[]) {
    if (isGood) send.mockResolvedValue(undefined);
    else send.mockRejectedValue(new Error('-2'));
  }
  await press(label);
  expect(capture).toHaveBeenCalledWith([poster], false);
  expect(events).toEqual(told);
});

test('a poster that cannot be captured is reported as shared, but neither sent nor saved', async () => {
  capture.mockRejectedValue(new Error());
  await press('保存到相册');
  expect(shareDataReport).toHaveBeenCalledWith('保存到相册', { shareWay: '图片', shareId: 's1' });
  expect(save).not.toHaveBeenCalled();
  expect(events).toEqual(['warn 分享失败']);
});
