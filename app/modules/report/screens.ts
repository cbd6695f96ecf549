import { lazyComponent as screen } from '@/components/lazyComponent';
import { personScreen } from '@/navigation/personScreens';
import type { ScreenTable } from '@/navigation/routes';

export const reportScreens = {
  'report/disease/detail': screen(
    () => import('./disease/HealthRisksDetails'),
    'HealthRisksDetails',
  ),
  'report/home': screen(() => import('./home/ReportHome'), 'ReportHome'),
  'report/health-risk/detail': screen(
    () => import('./disease/DiseaseRiskDetail'),
    'DiseaseRiskDetail',
  ),
  'report/disease/list': screen(() => import('./disease/HealthRisksList'), 'HealthRisksList'),
  'report/inherit/list': screen(() => import('./inherit/DiseaseList'), 'DiseaseList'),
  'report/drug/list': screen(() => import('./drug/MedicineClassify'), 'MedicineClassify'),
  'report/medicine/list': screen(() => import('./drug/MedicineList'), 'MedicineList'),
  'report/trait/list': screen(() => import('./trait/PhysiqueList'), 'PhysiqueList'),
  'report/trait/detail': screen(() => import('./trait/PhysiqueDetail'), 'PhysiqueDetail'),
  'report/raregene/home': screen(() => import('./rareGene/RareGene'), 'RareGene'),
  'report/nutrition/list': screen(() => import('./nutrition/NutritionList'), 'NutritionList'),
  'report/nutrition/detail': screen(() => import('./nutrition/NutritionDetail'), 'NutritionDetail'),
  'report/drug/detail': screen(() => import('./drug/MedicineDetail'), 'MedicineDetail'),
  'report/inherit/detail': screen(() => import('./inherit/DiseaseDetail'), 'DiseaseDetail'),
  'report/cancer/list': screen(() => import('./cancer/CancerList'), 'CancerList'),
  'report/cancer/gene/detail': screen(
    () => import('./cancer/CancerGeneDetail'),
    'CancerGeneDetail',
  ),
  'report/cancer/detail': screen(() => import('./cancer/CancerDetail'), 'CancerDetail'),
  'report/guide/ancestor': screen(() => import('./guides/guides'), 'Parentage'),
  'report/guide/disease': screen(() => import('./guides/guides'), 'Disease'),
  'report/guide/trait': screen(() => import('./guides/guides'), 'Trait'),
  'report/guide/nutrition': screen(() => import('./guides/guides'), 'Nutrition'),
  'report/guide/drug-reaction': screen(() => import('./guides/guides'), 'DrugReaction'),
  'report/guide/inherited': screen(() => import('./guides/guides'), 'Inherited'),
  'report/search': screen(() => import('./search/SearchPage'), 'SearchPage'),
  'report/reading-guide': screen(() => import('./reading/ReadGuide'), 'ReadGuide'),
  'report/log/update': screen(() => import('./updates/UpdateLog'), 'UpdateLog'),
  'report/log/update/detail': screen(() => import('./updates/UpdateDetail'), 'UpdateDetail'),
  'v2/report/reportpdf': screen(() => import('./reading/ReportPdf'), 'ReportPdf'),
  'v2/report/hp/save-guide': screen(
    () => import('./reading/HPPrivateFieldGuide'),
    'HPPrivateFieldGuide',
  ),
  'report/fitness/classify': screen(() => import('./fitness/FitnessClassify'), 'FitnessClassify'),
  'report/fitness/classify/list': screen(
    () => import('./fitness/FitnessClassifyList'),
    'FitnessClassifyList',
  ),
  'report/fitness15/detail': screen(() => import('./fitness/Fitness15Detail'), 'Fitness15Detail'),
  'report/fitness/list': screen(() => import('./fitness/FitnessList'), 'FitnessList'),
  'report/fitness/detail': screen(() => import('./fitness/FitnessDetail'), 'FitnessDetail'),
  'report/pregnancy/general': screen(
    () => import('./pregnancy/PregnancyGeneral'),
    'PregnancyGeneral',
  ),
  'report/pregnancy/detail': screen(() => import('./pregnancy/PregnancyDetail'), 'PregnancyDetail'),
  'v2/report/disease/list': screen(() => import('./disease/v2/DiseaseList'), 'DiseaseList'),
  'v2/report/trait/list': screen(() => import('./trait/v2/TraitList'), 'TraitList'),
  'v2/report/inherit/list': screen(() => import('./inherit/v2/InheritList'), 'InheritList'),
  'v2/report/nutrition/list': screen(() => import('./nutrition/v2/NutritionList'), 'NutritionList'),
  'v2/report/drug/classify': screen(() => import('./drug/v2/DrugClassify'), 'DrugClassify'),
  'v2/report/drug/list': screen(() => import('./drug/v2/DrugList'), 'DrugList'),
  'v2/report/categorylist': screen(() => import('./categories/CategoryList'), 'CategoryList'),
  'v2/report/healthy-expand-list': screen(
    () => import('./categories/ExpandReportList'),
    'ExpandReportList',
  ),
  'v2/report/fitness/classify': screen(
    () => import('./fitness/v2/FitnessClassify'),
    'FitnessClassify',
  ),
  'v2/report/fitness/classify-list': screen(
    () => import('./fitness/v2/FitnessClassifyList'),
    'FitnessClassifyList',
  ),
  'v2/report/fitness/scene': screen(
    () => import('./fitness/v2/scene/FitnessScene'),
    'FitnessScene',
  ),
  'v2/report/fitness/plan/guide': screen(
    () => import('./fitness/v2/questions/GuidePage'),
    'GuidePage',
  ),
  'v2/report/fitness/plan/guide-step': screen(
    () => import('./fitness/v2/questions/GuideStep'),
    'GuideStep',
  ),
  'v2/report/fitness/plan/not-satisfied': screen(
    () => import('./fitness/v2/questions/NotSatisfied'),
    'NotSatisfied',
  ),
  'v2/report/fitness/plan/my-archive': personScreen(
    () => import('./fitness/v2/archive/MyArchive'),
    'MyArchive',
  ),
  'v2/report/fitness/plan-detail': screen(
    () => import('./fitness/v2/plan/NutritionPlanDetail'),
    'NutritionPlanDetail',
  ),
  'v2/report/fitness/plan-detail/diet-item': screen(
    () => import('./fitness/v2/plan/DietItem'),
    'DietItem',
  ),
  'v2/report/fitness/plan-detail/exercise-plan-list': screen(
    () => import('./fitness/v2/training/ExercisePlanList'),
    'ExercisePlanList',
  ),
  'v2/report/fitness/plan-detail/exercise-plan': screen(
    () => import('./fitness/v2/training/ExercisePlan'),
    'ExercisePlan',
  ),
  'v2/report/skin/classify': screen(() => import('./skin/SkinClassify'), 'SkinClassify'),
  'v2/report/skin/scene': screen(() => import('./skin/SkinScene'), 'SkinScene'),
  'v2/report/skin/detail': screen(() => import('./skin/SkinDetail'), 'SkinDetail'),
  'v2/report/skin/plan/guide': screen(() => import('./skin/plan/GuidePage'), 'GuidePage'),
  'v2/report/skin/unmatch-archive': screen(
    () => import('./skin/plan/UnmatchSkinArchive'),
    'UnmatchSkinArchive',
  ),
  'v2/report/skin/plan/archive': screen(() => import('./skin/plan/SkinArchive'), 'SkinArchive'),
  'v2/report/skin/plan/detail': screen(
    () => import('./skin/plan/SkinPlanDetail'),
    'SkinPlanDetail',
  ),
  'v2/report/skin/plan/recommend-product': screen(
    () => import('./skin/plan/RecommendProductList'),
    'RecommendProductList',
  ),
  'v2/report/skin/plan/article-list': screen(() => import('./plans/ArticleList'), 'ArticleList'),
  'v2/report/gene-card/list': screen(() => import('./cards/GeneCardsList'), 'GeneCardsList'),
  'v2/report/gene-card/detail': screen(() => import('./cards/GeneCardDetail'), 'GeneCardDetail'),
  'v2/report/gene-card/single-card-detail': screen(
    () => import('./cards/SingleCardDetail'),
    'SingleCardDetail',
  ),
  'report/first-enter': screen(
    () => import('./posters/FirstEnterReportPoster'),
    'FirstEnterReportPoster',
  ),
  'report/share-first-enter-poster': screen(
    () => import('./posters/ShareFirstEnterPoster'),
    'ShareFirstEnterPoster',
  ),
  'v2/report/share/certificate': screen(() => import('./posters/Certificate'), 'Certificate'),
} satisfies ScreenTable;
