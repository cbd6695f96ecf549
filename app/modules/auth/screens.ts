import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';
import { GuidePage } from './guide/GuidePage';

export const authScreens = {
  'auth/guide': GuidePage,
  'auth/login': screen(() => import('./login/Login'), 'Login'),
  'auth/register': screen(() => import('./register/Register'), 'Register'),
  'auth/register-wechat': screen(
    () => import('./binding/LoginByThirdPlatform'),
    'LoginByThirdPlatform',
  ),
  'auth/login-apple': screen(
    () => import('./binding/LoginByThirdPlatform'),
    'LoginByThirdPlatform',
  ),
  'auth/set-userinfo': screen(() => import('./binding/General'), 'General'),
  'auth/set-name': screen(() => import('./profile/SetName'), 'SetName'),
  'auth/set-avatar': screen(() => import('./profile/SetAvatar'), 'SetAvatar'),
  'auth/find-pwd': screen(() => import('./password/ForgetPassword'), 'ForgetPassword'),
  'auth/set-pwd': screen(() => import('./password/SetPassword'), 'SetPassword'),
  'usercenter/set-newpassword': screen(() => import('./password/SetNewPassword'), 'SetNewPassword'),
  'usercenter/account-safe': screen(() => import('./settings/AccountSafe'), 'AccountSafe'),
  'usercenter/account-safe/change-password': screen(
    () => import('./password/ChangePwd'),
    'ChangePwd',
  ),
  'usercenter/account-safe/change-phonenumber': screen(
    () => import('./settings/ChangePhone'),
    'ChangePhone',
  ),
  'usercenter/setting': screen(() => import('./settings/Setting'), 'Setting'),
  'usercenter/contract-us': screen(() => import('./settings/ContactUs'), 'ContactUs'),
  'usercenter/law/list': screen(() => import('./settings/LawList'), 'LawList'),
  'usercenter/choice-nation': screen(() => import('./nations/ChoiceNation'), 'ChoiceNation'),
} satisfies ScreenTable;
