import { createInitialState } from '../initialState';
import type { AppAction, LoadState, ReportState } from '../types';
import { sliceReducer } from './sliceReducer';

type ListName = {
  [Name in keyof ReportState]: ReportState[Name] extends LoadState ? Name : never;
}[keyof ReportState];
type CacheName = 'skinSceneData' | 'fitnessSceneV2' | 'fitnessPlanItem';

const initial = () => createInitialState().report;

const load = (name: ListName) => (report: ReportState) => ({
  ...report,
  [name]: { loading: true, data: {} },
});

const receive = (name: ListName, payload: string) => (report: ReportState, action: AppAction) => ({
  ...report,
  [name]: { loading: false, data: action[payload] },
});

const replace =
  (name: keyof ReportState, payload: string = name) =>
  (report: ReportState, action: AppAction) => ({ ...report, [name]: action[payload] });

const remember =
  (name: CacheName, payload: string = name) =>
  (report: ReportState, { [payload]: { reportKey, value } }: AppAction) => ({
    ...report,
    [name]: { ...report[name], [reportKey]: value },
  });

/** The report data of the current barcode. */
export const reportReducer = sliceReducer<ReportState>(initial, {
  RECEIVE_REPORT_HOME_DATA: replace('home', 'reportHome'),
  FETCH_GENECARD: replace('geneCard', 'data'),

  FETCH_DISEASE_LIST: load('diseaseList'),
  RECEIVE_DISEASE_LIST: receive('diseaseList', 'diseaseList'),
  CHANGE_DISEASE_LIST_UPDATE_STATE: receive('diseaseList', 'diseaseListData'),
  RECEIVE_HEALTH_RISKS_LIST: receive('healthRisksList', 'healthRisksData'),
  CHANGE_HEALTH_RISKS_LIST_UPDATE_STATE: receive('healthRisksList', 'healthRisksData'),
  FETCH_NUTRITION_LIST: load('nutritionList'),
  RECEIVE_NUTRITION_LIST: receive('nutritionList', 'nutritionListData'),
  CHANGE_NUTRITION_LIST_UPDATE_STATE: receive('nutritionList', 'nutritionListData'),
  FETCH_PHYSIQUE_LIST: load('physiqueList'),
  RECEIVE_PHYSIQUE_LIST: receive('physiqueList', 'physiqueListData'),
  CHANGE_PHYSIQUE_LIST_UPDATE_STATE: receive('physiqueList', 'physiqueListData'),
  FETCH_MEDICINE_CLASSIFY: load('medicineClassify'),
  RECEIVE_MEDICINE_CLASSIFY: receive('medicineClassify', 'medicineClassifyData'),
  CHANGE_MEDICINE_CLASSIFY_UPDATE_STATE: receive('medicineClassify', 'medicineClassifyData'),
  FETCH_MEDICINE_LIST: load('medicineList'),
  RECEIVE_MEDICINE_LIST: receive('medicineList', 'medicineListData'),
  RESET_MEDICINE_LIST: load('medicineList'),
  FETCH_CANCER_LIST: load('cancerList'),
  RECEIVE_CANCER_LIST: receive('cancerList', 'cancerList'),
  FETCH_PREGNANCY_GENERAL: load('pregnancyGeneral'),
  RECEIVE_PREGNANCY_GENERAL: receive('pregnancyGeneral', 'pregnancyGeneralData'),

  FETCH_FITNESS_CLASSIFY: load('fitnessClassify'),
  RECEIVE_FITNESS_CLASSIFY: receive('fitnessClassify', 'fitnessClassifyData'),
  FETCH_FITNESS_CLASSIFY_LIST: load('fitnessClassifyList'),
  RECEIVE_FITNESS_CLASSIFY_LIST: receive('fitnessClassifyList', 'fitnessData'),
  RESET_FITNESS_CLASSIFY_LIST: load('fitnessClassifyList'),
  FETCH_FITNESS_LIST: load('fitnessList'),
  RECEIVE_FITNESS_LIST: receive('fitnessList', 'fitnessData'),
  RECEIVE_FITNESS_CLASSIFY_V2: replace('fitnessClassifyV2'),
  RECEIVE_FITNESS_SCENE_V2: remember('fitnessSceneV2'),
  RECEIVE_FITNESS_PLAN: replace('fitnessNutritionPlan'),
  RECEIVE_FITNESS_PLAN_DETAIL: replace('fitnessPlanDetail'),
  RECEIVE_FITNESS_PLAN_ITEM: remember('fitnessPlanItem'),
  RECEIVE_FITNESS_USER_INFO: replace('fitnessUserInfo'),
  RECEIVE_FITNESS_QUESTION: replace('fitnessQuestion'),
  CHANGE_FITNESS_GUIDE_INDEX: (report, { currentIndex }) => ({
    ...report,
    fitnessQuestion: { ...report.fitnessQuestion, currentIndex },
  }),
  RESET_FITNESS_PLAN: (report) => ({
    ...report,
    fitnessNutritionPlan: {},
    fitnessPlanDetail: {},
    fitnessPlanItem: {},
    fitnessUserInfo: {},
  }),

  RECEIVE_SKIN_CLASSIFY: replace('skinClassify'),
  CHANGE_SKIN_CLASSIFY_UPDATE_STATE: (report, { sceneResult }) => ({
    ...report,
    skinClassify: {
      ...report.skinClassify,
      classifyData: { ...report.skinClassify?.classifyData, sceneResult },
    },
  }),
  RECEIVE_SKIN_SCENE: remember('skinSceneData', 'skinScene'),
  CHANGE_SKIN_SCENE_UPDATE_STATE: replace('skinSceneData'),

  RECEIVE_ANCESTOR_HOME: (report, { ancestorHome }) => ({
    ...report,
    ancestorHome: {
      overviewData: ancestorHome?.overviewData || {},
      synopsisList: ancestorHome?.synopsisList || [],
      newReportSupportState: ancestorHome?.newReportSupportState || false,
      needPopup: ancestorHome?.needPopup || false,
    },
  }),

  RESET_REPORT_STORE: initial,
});
