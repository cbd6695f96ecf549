import { lazyComponent as screen } from '@/components/lazyComponent';
import type { ScreenTable } from '@/navigation/routes';

export const reportScreens: ScreenTable = {
  'report/disease/detail': screen(
    () => import('./disease/HealthRisksDetails'),
    'HealthRisksDetails',
  ),
  'report/home': screen(() => import('./home/ReportHome'), 'ReportHome'),
  'report/health-risk/detail': screen(
    () => import('./disease/DiseaseRiskDetail'),
    'DiseaseRiskDetail',
  ),
};
