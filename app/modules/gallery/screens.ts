import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const galleryScreens: ScreenTable = {
  'components/home': screen(() => import('./ExampleComponentList'), 'ExampleComponentList'),
};
