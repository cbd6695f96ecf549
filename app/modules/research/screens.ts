import { lazyComponent as screen } from '@/components/lazyComponent';
import { personScreen } from '@/navigation/personScreens';
import type { ScreenTable } from '@/navigation/routes';
import { researchScreen } from './researchScreen';

export const researchScreens = {
  'research/home': screen(() => import('./home/ResearchInstitute'), 'ResearchInstitute'),
  'research/search': screen(() => import('./search/ResearchSearch'), 'ResearchSearch'),
  'research/insight/list': screen(() => import('./insight/InsightList'), 'InsightList'),
  'research/insight/detailpage': screen(
    () => import('./insight/InsightDetailPage'),
    'InsightDetailPage',
  ),
  'research/laboratory/list': researchScreen(
    () => import('./laboratory/LaboratoryList'),
    'LaboratoryList',
  ),
  'research/laboratory/detail': personScreen(
    () => import('./laboratory/LaboratoryDetail'),
    'LaboratoryDetail',
  ),
  'research/health-record/tab': screen(
    () => import('./healthRecord/HealthRecordHome'),
    'HealthRecordHome',
  ),
  'research/health-record/detail': screen(
    () => import('./healthRecord/HealthRecordHome'),
    'HealthRecordDetail',
  ),
  'research/health-record/collect': screen(
    () => import('./healthRecord/CollectHealthRecord'),
    'CollectHealthRecord',
  ),
  'research/health-record/create/info': screen(
    () => import('./healthRecord/CreateDiseaseInfo'),
    'CreateDiseaseInfo',
  ),
  'research/health-record/edit': screen(
    () => import('./healthRecord/EditDiseaseInfo'),
    'EditDiseaseInfo',
  ),
  'research/search/disease': screen(() => import('./healthRecord/SearchDisease'), 'SearchDisease'),
  'research/search/manual-add': screen(
    () => import('./healthRecord/manualNames'),
    'ManualAddDiseaseName',
  ),
  'research/search/manual-add-allergen': screen(
    () => import('./healthRecord/manualNames'),
    'ManualAddAllergenName',
  ),
  'research/search/add-allergen-project': screen(
    () => import('./healthRecord/AddAllergenProject'),
    'AddAllergenProject',
  ),
  'research/search/add-symptom': screen(
    () => import('./healthRecord/manualNames'),
    'ManualAddSymptom',
  ),
  'research/random-question/choose-sct': screen(
    () => import('./quickQuestions/ChooseSct'),
    'ChooseSct',
  ),
  'research/random-question/question': screen(
    () => import('./quickQuestions/Question'),
    'Question',
  ),
  'research/random-question/completed': screen(
    () => import('./quickQuestions/Completed'),
    'Completed',
  ),
  'research/random-question/finish': screen(() => import('./quickQuestions/Finish'), 'Finish'),
  'research/questionnaire/completed': researchScreen(() => import('./results/Finish'), 'Finish'),
  'research/questionnaire/list': researchScreen(
    () => import('./questionnaire/QuestionnaireList'),
    'QuestionnaireList',
  ),
  'research/questionnaire/completed/list': researchScreen(
    () => import('./questionnaire/CompletedLists'),
    'QuestionnaireList',
  ),
  'research/questionnaire/overview': researchScreen(
    () => import('./questionnaire/General'),
    'General',
  ),
  'research/questionnaire/choose-sct': screen(
    () => import('./questionnaire/SctChooseToAnswer'),
    'SctChooseToAnswer',
  ),
  'research/questionnaire/authorize': screen(
    () => import('./questionnaire/QuestionnaireOnlineSearchAuthorize'),
    'QuestionnaireOnlineSearchAuthorize',
  ),
  'research/questionnaire/detail': screen(() => import('./questionnaire/Question'), 'Question'),
  'template/questionnaire/choose-sct/no-access': screen(
    () => import('./questionnaire/NoAccessSct'),
    'NoAccessSct',
  ),
} satisfies ScreenTable;
