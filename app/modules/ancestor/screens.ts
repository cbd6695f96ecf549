import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const ancestorScreens: ScreenTable = {
  'generelation/distribution-description': screen(
    () => import('./generelation/GeneDistributionDesc'),
    'GeneDistributionDesc',
  ),
};
