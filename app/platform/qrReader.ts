import { Platform } from 'react-native';
import { editPicture } from './editPicture';
import { deleteFile } from './files';

const scan = async (file: string) => {
  const { default: scanner, BarcodeFormat } = await import('@react-native-ml-kit/barcode-scanning');
  const codes = await scanner.scan(file);
  // What isn't text has no value.
  return codes.flatMap(({ format, value }) =>
    format === BarcodeFormat.QR_CODE && value ? [value] : [],
  );
};

/** The camera library's reader needs Google's services, which most Android phones here don't have. */
const scanOnAndroid = async (source: string) => {
  if (/^(file|content):/.test(source)) return scan(source);
  // The decoder reads nothing but files.
  const { uri } = await editPicture(source, {});
  try {
    return await scan(uri);
  } finally {
    deleteFile(uri).catch(() => {});
  }
};

/** Texts of the QR codes in a picture; rejects when the picture can't be read. */
export const readQRCode = async (uri: string, base64?: string): Promise<string[]> => {
  const source = uri.replace(/^\//, 'file:///') || `data:image/jpeg;base64,${base64}`;
  if (Platform.OS === 'android') return scanOnAndroid(source);
  const { scanFromURLAsync } = await import('expo-camera');
  return (await scanFromURLAsync(source, ['qr'])).map((code) => code.data);
};
