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
  'report/disease/list': screen(() => import('./lists/HealthRisksList'), 'HealthRisksList'),
  'report/inherit/list': screen(() => import('./lists/DiseaseList'), 'DiseaseList'),
  'report/drug/list': screen(() => import('./lists/MedicineClassify'), 'MedicineClassify'),
  'report/medicine/list': screen(() => import('./lists/MedicineList'), 'MedicineList'),
  'v2/report/disease/list': screen(() => import('./lists/v2/DiseaseList'), 'DiseaseList'),
  'v2/report/trait/list': screen(() => import('./lists/v2/TraitList'), 'TraitList'),
  'v2/report/inherit/list': screen(() => import('./lists/v2/InheritList'), 'InheritList'),
  'v2/report/nutrition/list': screen(() => import('./lists/v2/NutritionList'), 'NutritionList'),
  'v2/report/categorylist': screen(() => import('./categories/CategoryList'), 'CategoryList'),
  'v2/report/healthy-expand-list': screen(
    () => import('./categories/ExpandReportList'),
    'ExpandReportList',
  ),
};
