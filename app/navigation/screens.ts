import { type ComponentType, lazy } from 'react';
import { AppInit } from './AppInit';
import { Root } from './Boot';
import type { RouteKey } from './routes';

type Load = () => Promise<Record<string, unknown>>;

/** The code of a screen is loaded when the screen is first shown. */
const screen = (load: Load, name: string): ComponentType<any> =>
  lazy(async () => ({ default: (await load())[name] as ComponentType<any> }));

/** Route key → screen. A key without an entry shows a placeholder. */
const table: { [key in RouteKey]?: ComponentType<any> } = {
  boot: Root,
  'boot/app-init': AppInit,
  'components/home': screen(
    () => import('@/components/ExampleComponentList'),
    'ExampleComponentList',
  ),
};

export const screens: Record<string, ComponentType<any> | undefined> = table;
