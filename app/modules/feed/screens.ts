import type { ScreenTable } from '@/navigation/routes';

export const feedScreens: ScreenTable = {};
