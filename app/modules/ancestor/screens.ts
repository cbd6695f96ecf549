import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const ancestorScreens: ScreenTable = {
  'ancestor/home': screen(() => import('./home/AncestorHome'), 'AncestorHome'),
  'ancestor/first-view-guide': screen(() => import('./home/FirstViewGuide'), 'FirstViewGuide'),
  'generelation/distribution-description': screen(
    () => import('./generelation/GeneDistributionDesc'),
    'GeneDistributionDesc',
  ),
};
