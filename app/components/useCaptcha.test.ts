import { renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { prepareCaptcha, showCaptcha } from '@/platform/captcha';
import { useCaptcha } from './useCaptcha';

jest.mock('@/platform/captcha', () => ({
  captchaEvents: jest.requireActual('react-native').DeviceEventEmitter,
  prepareCaptcha: jest.fn(),
  showCaptcha: jest.fn(),
}));

test('a form that has opened without a network starts the captcha once there is one', () => {
  let isOnline = false;
  let isReady = false;
  const fail = () => DeviceEventEmitter.emit('verifyCodeInitFailed');
  jest.mocked(prepareCaptcha).mockImplementation(() => {
    isReady = isOnline;
    if (!isReady) fail();
  });
  jest.mocked(showCaptcha).mockImplementation(() => {
    if (isReady)
      DeviceEventEmitter.emit('verifyCodeValidateFinish', { validate: 'v', result: true });
    else fail();
  });
  const onPassed = jest.fn();
  const { result } = renderHook(() => useCaptcha(onPassed));
  result.current();
  isOnline = true;
  result.current();
  result.current();
  expect(onPassed.mock.calls).toEqual([['v']]);
});
