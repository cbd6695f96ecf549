import { type ComponentType, lazy } from 'react';
import { AppInit } from './AppInit';
import { Root } from './Boot';
import type { RouteKey } from './routes';
import { NetworkSetting } from './startUp/NetworkSetting';

type Load = () => Promise<Record<string, unknown>>;

/** The code of a screen is loaded when the screen is first shown. */
const screen = (load: Load, name: string): ComponentType<any> =>
  lazy(async () => ({ default: (await load())[name] as ComponentType<any> }));

/** Route key → screen. A key without an entry shows a placeholder. */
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
    () => import('@/components/ExampleComponentList'),
    'ExampleComponentList',
  ),
  // Has to open without a network.
  'network/setting': NetworkSetting,
};

export const screens: Record<string, ComponentType<any> | undefined> = table;
