import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const buyScreens: ScreenTable = {
  'newuser/home': screen(() => import('./NewUserHome'), 'NewUserHome'),
};
