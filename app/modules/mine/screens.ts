import { lazyComponent as screen } from '@/components/lazyComponent';
import { ownPersonScreen } from '@/navigation/personScreens';
import type { ScreenTable } from '@/navigation/routes';

export const mineScreens: ScreenTable = {
  'usercenter/achievement/detail': screen(
    () => import('./achievement/AchievementDetail'),
    'AchievementDetail',
  ),
  'usercenter/privacy-settings/detail': ownPersonScreen(
    () => import('./privacy/PrivacyDetail'),
    'PrivacyDetail',
  ),
};
