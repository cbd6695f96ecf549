import type { ComponentType } from 'react';
import { lazyComponent as screen } from '@/components/lazyComponent';
import { AppInit } from './AppInit';
import { Root } from './Boot';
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
  'auth/guide': screen(() => import('@/modules/auth/guide/GuidePage'), 'GuidePage'),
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
  'usercenter/choice-nation': screen(
    () => import('@/modules/auth/nations/ChoiceNation'),
    'ChoiceNation',
  ),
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
  'network/setting': screen(() => import('./startUp/NetworkSetting'), 'NetworkSetting'),
};

export const screens: Record<string, ComponentType<any> | undefined> = table;
