import { toastService } from '@/core/overlays/toastService';
import { exitApp } from '@/platform/appExit';

/** Not every system lets an app end itself: then the user has to. */
export const leaveApp = () => {
  try {
    exitApp();
  } catch {
    toastService.show({ type: 'warn', message: '请手动关闭应用' });
  }
};
