// biome-ignore lint/correctness/useReactNativePlatformComponents: these are the phone's.
import { PermissionsAndroid, Platform } from 'react-native';
import { checkPermission, requestPermission } from './permissions';

const { ACCESS_FINE_LOCATION: fine, ACCESS_COARSE_LOCATION: coarse } =
  PermissionsAndroid.PERMISSIONS;

beforeEach(() => jest.replaceProperty(Platform, 'OS', 'android'));

test.each([
  ['granted', 'granted', 'granted'],
  ['denied', 'granted', 'granted'],
  ['never_ask_again', 'denied', 'denied'],
  ['never_ask_again', 'never_ask_again', 'blocked'],
] as const)('exact location %s, approximate %s: %s', async (exact, approximate, answer) => {
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  const ask = jest
    .spyOn(PermissionsAndroid, 'requestMultiple')
    .mockResolvedValue({ [fine]: exact, [coarse]: approximate } as never);
  expect(await requestPermission('location')).toBe(answer);
  expect(ask).toHaveBeenCalledWith([fine, coarse]);
});

test('the approximate location is enough', async () => {
  jest.spyOn(PermissionsAndroid, 'check').mockImplementation(async (name) => name === coarse);
  expect(await checkPermission('location')).toBe('granted');
});
