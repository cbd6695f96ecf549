import { Alert, type AlertButton, DeviceEventEmitter } from 'react-native';
import { buildConfigure } from './buildConfiguration';
import { showCaptcha } from './captcha';

test('a development build chooses how the captcha ends, a release has none', () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  const results: unknown[] = [];
  DeviceEventEmitter.addListener('verifyCodeValidateFinish', ({ result }) => results.push(result));
  jest.replaceProperty(buildConfigure, 'isRelease', false);
  showCaptcha();
  for (const { onPress } of alert.mock.lastCall![2] as AlertButton[]) onPress?.();
  expect(results).toEqual(['false', 'true']);

  alert.mockClear();
  jest.replaceProperty(buildConfigure, 'isRelease', true);
  expect(showCaptcha).toThrow('not available');
  expect(alert).not.toHaveBeenCalled();
});
