import { lazyComponent as screen } from '@/components/lazyComponent';
import { ownPersonScreen } from '@/navigation/personScreens';
import type { ScreenTable } from '@/navigation/routes';

export const mineScreens = {
  'usercenter/home': screen(() => import('./home/MineHome'), 'MineHome'),
  'usercenter/userinfo/general': screen(() => import('./account/AccountInfo'), 'AccountInfo'),
  'usercenter/userinfo/setname': screen(() => import('./account/SetName'), 'SetName'),
  'usercenter/achievement/detail': screen(
    () => import('./achievement/AchievementDetail'),
    'AchievementDetail',
  ),
  'usercenter/address-manage': screen(() => import('./addresses/AddressManage'), 'AddressManage'),
  'usercenter/address-manage/edit': screen(
    () => import('./addresses/AddressManageEdit'),
    'AddressManageEdit',
  ),
  'usercenter/privacy-settings/detail': ownPersonScreen(
    () => import('./privacy/PrivacyDetail'),
    'PrivacyDetail',
  ),
} satisfies ScreenTable;
