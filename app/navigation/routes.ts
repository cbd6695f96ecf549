import type { ComponentType } from 'react';
import type { RouteKey } from '@/core/routes';

export * from '@/core/routes';
export { defaultTabStack as tabStack } from '@/core/tabStack';

/** An area's screens, each loaded when it is first shown. */
export type ScreenTable = { [Key in RouteKey]?: ComponentType<any> };
