import { DeviceEventEmitter, NativeEventEmitter, type NativeModule, Platform } from 'react-native';
import { nativeModule, unavailable } from './nativeModule';

/** `result` is a flag on iOS and a text on Android. */
export interface CaptchaResult {
  validate: string;
  result: boolean | string;
}

interface CaptchaEvents {
  addListener(
    name: 'verifyCodeInitFailed' | 'verifyCodeNetError',
    listener: () => void,
  ): { remove(): void };
  addListener(
    name: 'verifyCodeValidateFinish',
    listener: (event: CaptchaResult) => void,
  ): { remove(): void };
}

interface IosCaptcha extends NativeModule {
  configVerifyCode(): void;
  showVerifyCode(): void;
}

const ios = Platform.OS === 'ios' ? nativeModule<IosCaptcha>('NTESRNRouter') : undefined;
const android = nativeModule<{ showNoSenseCaptcha(): void }>('CaptchaHelper');
ios?.configVerifyCode();

/** Where the captcha tells how it went. */
export const captchaEvents = (
  ios ? new NativeEventEmitter(ios) : DeviceEventEmitter
) as CaptchaEvents;

export const showCaptcha = () => {
  if (ios) ios.showVerifyCode();
  else if (android) android.showNoSenseCaptcha();
  else throw unavailable('The captcha');
};
