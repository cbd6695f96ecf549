import { toastService } from '@/core/overlays/toastService';
import * as appExit from '@/platform/appExit';
import { leaveApp } from './leaveApp';

test('an app that can’t end itself asks the user to', () => {
  const show = jest.spyOn(toastService, 'show').mockImplementation(() => {});
  jest.spyOn(appExit, 'exitApp').mockImplementation(() => {
    throw new Error('not available in this build');
  });
  leaveApp();
  expect(show).toHaveBeenCalledWith({ type: 'warn', message: '请手动关闭应用' });
});
