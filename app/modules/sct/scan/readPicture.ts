import { Platform } from 'react-native';
import { skipWhileRunning } from '@/components/forms/useSkipWhileRunning';
import { imagePicker, pickerErrorCodes } from '@/components/images/imagePicker';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { decodeQRCode } from '@/core/utils';

const { E_NO_IMAGE_DATA_FOUND, ...refusals } = pickerErrorCodes;

const tellFailure = ({ code }: { code?: string }) => {
  if (code === E_NO_IMAGE_DATA_FOUND) {
    toastService.show({ type: 'warn', message: '请选择正确的图片格式' });
  } else if (Object.values<unknown>(refusals).includes(code)) {
    alertService.alert(
      '无法访问照片',
      Platform.OS === 'ios'
        ? '请在“设置-隐私”中允许照片访问权限”'
        : '因没有存储权限，无法使用该功能，请前往设置开启权限。路径：设置>应用>Kelpa>权限>存储',
      [{ text: '确认' }],
    );
  }
};

/** Lets the user choose a picture and hands on the text of the QR code in it. */
export const readPicture = skipWhileRunning(async (onRead: (text: string) => void) => {
  const image = await imagePicker.openPicker().catch(tellFailure);
  if (!image) return;
  decodeQRCode(image.path, '', (text) => {
    if (text) onRead(text);
    else toastService.show({ type: 'warn', message: '无法识别图中二维码' });
  });
});
