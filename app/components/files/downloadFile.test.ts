import { toastService } from '@/core/overlays/toastService';
import { saveDownload } from '@/platform/files';
import { downloadFile } from './downloadFile';

jest.mock('@/platform/files', () => ({ saveDownload: jest.fn() }));
const toast = jest.spyOn(toastService, 'show').mockImplementation(() => {});

test.each([
  ['a file that can’t be fetched', 'https://files.example.com/report.pdf'],
  ['an address without a file', 'https://files.example.com/'],
])('the user is told of %s', async (_, url) => {
  jest.mocked(saveDownload).mockRejectedValue(new Error('Unable to resolve host'));
  await expect(downloadFile({ url })).rejects.toThrow();
  expect(toast.mock.lastCall?.[0]).toEqual({ type: 'error', message: '文件下载失败，请稍后重试' });
});
