import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const sctScreens: ScreenTable = {
  'usercenter/authorize': screen(() => import('./consents'), 'Authorize'),
  'usercenter/onlinesearch-authorize': screen(() => import('./consents'), 'OnlineSearchAuthorize'),
};
