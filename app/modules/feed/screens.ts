import { lazyComponent } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const feedScreens = {
  'feed/home': lazyComponent(() => import('./home/Home'), 'Home'),
  'feed/detection': lazyComponent(() => import('./detection/DetectionList'), 'DetectionList'),
} satisfies ScreenTable;
