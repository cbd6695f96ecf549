import type { ScreenTable } from '@/navigation/routes';

export const reportScreens: ScreenTable = {};
