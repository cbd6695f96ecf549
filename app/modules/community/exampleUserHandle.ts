import { navigator } from '@/navigation/navigator';

/** What needs an account leads a guest to the login. */
export const exampleUserHandle = (isGuest: boolean, action: () => void) => {
  if (isGuest) navigator.push('auth/login');
  else action();
};
