import Constants from 'expo-constants';
import { getUserAgent } from './device';

test('a model’s Chinese name doesn’t get into the headers', async () => {
  jest
    .spyOn(Constants, 'getWebViewUserAgentAsync')
    .mockResolvedValue('Mozilla/5.0 (Linux; 荣耀 Magic\n6)');
  expect(await getUserAgent()).toBe('Mozilla/5.0 (Linux;  Magic6)');
});
