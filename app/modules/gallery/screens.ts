import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const galleryScreens = {
  'components/home': screen(() => import('./ExampleComponentList'), 'ExampleComponentList'),
  'components/empty': screen(() => import('./EmptyScreen'), 'EmptyScreen'),
} satisfies ScreenTable;
