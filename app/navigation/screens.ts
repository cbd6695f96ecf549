import type { ComponentType } from 'react';
import { lazyComponent as screen } from '@/components/lazyComponent';
import { GuidePage } from '@/modules/auth/guide/GuidePage';
import { AppInit } from './AppInit';
import { Root } from './Root';
import type { RouteKey } from './routes';

const webPage = screen(() => import('@/modules/webview/WebPage'), 'WebPage');

/**
 * Route key → screen, whose code is loaded when it is first shown. A key without an entry shows a
 * placeholder.
 */
const table: { [key in RouteKey]?: ComponentType<any> } = {
  boot: Root,
  'boot/app-init': AppInit,
  'auth/hot-update': screen(() => import('./startUp/HotUpdate'), 'HotUpdate'),
  'auth/guide': GuidePage,
  'auth/login': screen(() => import('@/modules/auth/login/Login'), 'Login'),
  'auth/register': screen(() => import('@/modules/auth/register/Register'), 'Register'),
  'auth/register-wechat': screen(
    () => import('@/modules/auth/binding/LoginByThirdPlatform'),
    'LoginByThirdPlatform',
  ),
  'auth/login-apple': screen(
    () => import('@/modules/auth/binding/LoginByThirdPlatform'),
    'LoginByThirdPlatform',
  ),
  'auth/set-userinfo': screen(() => import('@/modules/auth/binding/General'), 'General'),
  'auth/set-name': screen(() => import('@/modules/auth/profile/SetName'), 'SetName'),
  'auth/set-avatar': screen(() => import('@/modules/auth/profile/SetAvatar'), 'SetAvatar'),
  'auth/find-pwd': screen(() => import('@/modules/auth/password/ForgetPassword'), 'ForgetPassword'),
  'auth/set-pwd': screen(() => import('@/modules/auth/password/SetPassword'), 'SetPassword'),
  'usercenter/set-newpassword': screen(
    () => import('@/modules/auth/password/SetNewPassword'),
    'SetNewPassword',
  ),
  'usercenter/account-safe': screen(
    () => import('@/modules/auth/settings/AccountSafe'),
    'AccountSafe',
  ),
  'usercenter/account-safe/change-password': screen(
    () => import('@/modules/auth/password/ChangePwd'),
    'ChangePwd',
  ),
  'usercenter/account-safe/change-phonenumber': screen(
    () => import('@/modules/auth/settings/ChangePhone'),
    'ChangePhone',
  ),
  'usercenter/setting': screen(() => import('@/modules/auth/settings/Setting'), 'Setting'),
  'usercenter/contract-us': screen(() => import('@/modules/auth/settings/ContactUs'), 'ContactUs'),
  'usercenter/law/list': screen(() => import('@/modules/auth/settings/LawList'), 'LawList'),
  'usercenter/authorize': screen(() => import('@/modules/sct/consents'), 'Authorize'),
  'usercenter/onlinesearch-authorize': screen(
    () => import('@/modules/sct/consents'),
    'OnlineSearchAuthorize',
  ),
  'usercenter/choice-nation': screen(
    () => import('@/modules/auth/nations/ChoiceNation'),
    'ChoiceNation',
  ),
  'usercenter/achievement/detail': screen(
    () => import('@/modules/mine/achievement/AchievementDetail'),
    'AchievementDetail',
  ),
  'basis/pdf-viewer': screen(() => import('@/components/files/PDFViewer'), 'PDFViewer'),
  'components/video-player': screen(() => import('@/components/files/VideoPlayer'), 'VideoPlayer'),
  'components/home': screen(
    () => import('@/modules/gallery/ExampleComponentList'),
    'ExampleComponentList',
  ),
  'buy/banner-webview': webPage,
  'newuser/web-page': webPage,
  'usercenter/legal': webPage,
  'usercenter/account-safe/account-cancellation': webPage,
  'ancestor/gene-origin/split-tree': webPage,
  'report/detail/webview': webPage,
  'v2/report/disease/detail': webPage,
  'v2/report/trait/detail': webPage,
  'v2/report/inherit/detail': webPage,
  'v2/report/nutrition/detail': webPage,
  'v2/report/drug/detail': webPage,
  'v2/report/fitness/detail': webPage,
  'v2/report/tumor/detail': webPage,
  'generelation/distribution-description': screen(
    () => import('@/modules/ancestor/generelation/GeneDistributionDesc'),
    'GeneDistributionDesc',
  ),
  'network/setting': screen(() => import('./startUp/NetworkSetting'), 'NetworkSetting'),
};

export const screens: Record<string, ComponentType<any> | undefined> = table;
