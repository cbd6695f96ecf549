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
  'report/trait/list': screen(() => import('./lists/PhysiqueList'), 'PhysiqueList'),
  'report/trait/detail': screen(() => import('./trait/PhysiqueDetail'), 'PhysiqueDetail'),
  'report/raregene/home': screen(() => import('./rareGene/RareGene'), 'RareGene'),
  'report/nutrition/list': screen(() => import('./lists/NutritionList'), 'NutritionList'),
  'report/nutrition/detail': screen(() => import('./nutrition/NutritionDetail'), 'NutritionDetail'),
  'report/drug/detail': screen(() => import('./drug/MedicineDetail'), 'MedicineDetail'),
  'report/inherit/detail': screen(() => import('./inherit/DiseaseDetail'), 'DiseaseDetail'),
  'report/cancer/detail': screen(() => import('./cancer/CancerDetail'), 'CancerDetail'),
  'report/guide/ancestor': screen(() => import('./guides/guides'), 'Parentage'),
  'report/guide/disease': screen(() => import('./guides/guides'), 'Disease'),
  'report/guide/trait': screen(() => import('./guides/guides'), 'Trait'),
  'report/guide/nutrition': screen(() => import('./guides/guides'), 'Nutrition'),
  'report/guide/drug-reaction': screen(() => import('./guides/guides'), 'DrugReaction'),
  'report/guide/inherited': screen(() => import('./guides/guides'), 'Inherited'),
  'report/search': screen(() => import('./search/SearchPage'), 'SearchPage'),
  'v2/report/disease/list': screen(() => import('./lists/v2/DiseaseList'), 'DiseaseList'),
  'v2/report/trait/list': screen(() => import('./lists/v2/TraitList'), 'TraitList'),
  'v2/report/inherit/list': screen(() => import('./lists/v2/InheritList'), 'InheritList'),
  'v2/report/nutrition/list': screen(() => import('./lists/v2/NutritionList'), 'NutritionList'),
  'v2/report/drug/classify': screen(() => import('./lists/v2/DrugClassify'), 'DrugClassify'),
  'v2/report/drug/list': screen(() => import('./lists/v2/DrugList'), 'DrugList'),
  'v2/report/categorylist': screen(() => import('./categories/CategoryList'), 'CategoryList'),
  'v2/report/healthy-expand-list': screen(
    () => import('./categories/ExpandReportList'),
    'ExpandReportList',
  ),
};
