import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const mineScreens: ScreenTable = {
  'usercenter/achievement/detail': screen(
    () => import('./achievement/AchievementDetail'),
    'AchievementDetail',
  ),
  'usercenter/privacy-settings/detail': screen(
    () => import('./privacy/PrivacyDetail'),
    'PrivacyDetail',
  ),
};
