import { modalLoading } from '@/core/overlays/modalLoading';
import { chatPlatform } from '@/platform/chatPlatform';
import { deleteFile, downloadToCache } from '@/platform/files';
import { type FileShare, shareFileToWechat } from './shareFileToWechat';

jest.mock('@/platform/files', () => ({
  getUserFolders: () => ['file:///cache/'],
  downloadToCache: jest.fn(async ({ name }) => `file:///cache/${name}`),
  deleteFile: jest.fn(async () => {}),
}));
jest.spyOn(chatPlatform, 'isInstalled').mockResolvedValue(true);
const share = jest.spyOn(chatPlatform, 'share');
const hide = jest.spyOn(modalLoading, 'hide');

const remote = 'https://files.example.com/a/report.pdf?token=1';
const sent = () => Promise.resolve();
const failsWith = (message: string) => () => Promise.reject(new Error(message));

test.each<[string, () => Promise<void>, string | undefined, string, boolean]>([
  [remote, sent, 'file:///cache/report.pdf', 'success', true],
  [remote, failsWith('-2'), 'file:///cache/report.pdf', 'cancel', false],
  [remote, failsWith('-1'), 'file:///cache/report.pdf', '-1', false],
  ['/cache/own.pdf', sent, 'file:///cache/own.pdf', 'success', false],
  ['https://files.example.com/report', sent, undefined, '文件资源错误', false],
  ['/databases/store', sent, undefined, '文件资源错误', false],
])('shares %s', async (url, answer, fileUrl, outcome, isDeleted) => {
  jest.clearAllMocks();
  share.mockImplementation(answer);
  const outcomes: string[] = [];
  const request: FileShare = {
    url,
    onSuccess: () => outcomes.push('success'),
    onCancel: () => outcomes.push('cancel'),
    onFail: (message) => outcomes.push(message),
  };
  await shareFileToWechat(request);
  expect(outcomes).toEqual([outcome]);
  expect(share.mock.lastCall?.[0]).toEqual(fileUrl && expect.objectContaining({ fileUrl }));
  expect(deleteFile).toHaveBeenCalledTimes(isDeleted ? 1 : 0);
  if (jest.mocked(downloadToCache).mock.calls.length) expect(hide).toHaveBeenCalled();
});
