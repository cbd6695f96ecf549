import scanner, { BarcodeFormat } from '@react-native-ml-kit/barcode-scanning';
import { Platform } from 'react-native';
import { readQRCode } from './qrReader';

jest.mock('@react-native-ml-kit/barcode-scanning', () => ({
  __esModule: true,
  BarcodeFormat: { QR_CODE: 256, EAN_13: 32 },
  default: { scan: jest.fn() },
}));
const mockDelete = jest.fn(async (_uri: string) => {});
jest.mock('./files', () => ({ deleteFile: (uri: string) => mockDelete(uri) }));
jest.mock('./editPicture', () => ({ editPicture: async () => ({ uri: 'file:///copy.jpg' }) }));

const scan = jest.mocked(scanner.scan);

beforeEach(() => {
  jest.clearAllMocks();
  jest.replaceProperty(Platform, 'OS', 'android');
  scan.mockResolvedValue([
    { format: BarcodeFormat.EAN_13, value: '6901234567892' },
    { format: BarcodeFormat.QR_CODE, value: 'https://example.com/基因' },
  ]);
});

test.each([
  ['file:///a.jpg', undefined, 'file:///a.jpg', false],
  ['/a.jpg', undefined, 'file:///a.jpg', false],
  ['content://media/1', undefined, 'content://media/1', false],
  ['https://example.com/a.jpg', undefined, 'file:///copy.jpg', true],
  ['', 'aGk=', 'file:///copy.jpg', true],
])('reads the codes of %j on Android', async (uri, base64, file, isCopied) => {
  expect(await readQRCode(uri, base64)).toEqual(['https://example.com/基因']);
  expect(scan).toHaveBeenCalledWith(file);
  expect(mockDelete).toHaveBeenCalledTimes(isCopied ? 1 : 0);
});

test('a picture that can’t be read is no picture without a code', async () => {
  scan.mockRejectedValue(new Error('no picture'));
  await expect(readQRCode('https://example.com/a.jpg')).rejects.toThrow('no picture');
  expect(mockDelete).toHaveBeenCalledTimes(1);
});
