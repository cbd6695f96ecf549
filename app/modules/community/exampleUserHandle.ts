import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';

/** What needs an account leads a guest to the login. */
export const exampleUserHandle = (action: () => void) => {
  if (stateStore.getState().user.isGuest) navigator.push('auth/login');
  else action();
};
