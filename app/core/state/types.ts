import type { Action, ThunkAction, ThunkDispatch } from '@reduxjs/toolkit';
import type { DetectionPerson, DetectionPersons } from '@/core/types';
import type * as actionTypes from './actionTypes';

export type ActionType = keyof typeof actionTypes;

/** An action as dispatched; the names of its further fields depend on the type. */
export interface AppAction extends Action<string> {
  [field: string]: any;
}

/** A record delivered by the server whose form only its feature knows. */
export type ServerRecord = Record<string, any>;

export interface CheckResult {
  succeeded: boolean;
  errors?: string[];
}

/** How far the samples of a barcode and of its suit have come. */
export interface SctStatusRecord extends ServerRecord {
  mainBarcode?: string;
  useMainBarcodeStatus?: boolean;
  statusList: ({ barcode: string } & ServerRecord)[];
}

export interface DetectionUpgradeInfo extends ServerRecord {
  id: string;
  userId: string;
  detections: any[];
  share: ServerRecord;
  basic: ServerRecord;
  upgradeRoute: any;
}

/** The barcode lookup of a kit being bound; empty while none is known. */
export interface CheckProgressInfo extends ServerRecord {
  productId?: string;
  productType?: string;
  productName?: string;
  productExtra?: ServerRecord;
  configs?: any[];
}

export interface UserState {
  token: string;
  userId: string;
  isGuest: boolean;
  phoneNumber: string;
  /** A number once chosen or received; an older record may hold it as text. */
  nationCode: string | number;
  userName: string;
  avatarUrl: string;
  auditingUserName: string;
  auditingAvatarUrl: string;
  sex: number;
  balance: number;
  singleProductId: any[];
  /** The example persons of a guest, or the light person list. */
  sctPersonList: DetectionPerson[];
  /** The paged list of the account's persons; a restored record may lack every field. */
  detectionPersons: Partial<DetectionPersons>;
  currentPersonId: string;
  currentBarcode: string;
  currentPerson: DetectionPerson | null;
  currentPersonResearchSamples: any[];
  detectionStatuses: Record<string, SctStatusRecord | undefined>;
  detectionUpgradeInfo: DetectionUpgradeInfo;
  checkProgressInfo: CheckProgressInfo;
  purchaseAfterLoginUrl: string;
  /** The fields below are absent until an action brings them. */
  checkResult?: CheckResult;
  statusCode?: any;
  fromToken?: string;
  anonymousUserCanMerge?: boolean;
  /** The bound number as the account information names it. */
  phone?: string;
  realNameVerified?: boolean;
}

/** A report list: the server's data or, after a failure, the error code. */
export interface LoadState<T = any> {
  loading: boolean;
  data: T;
}

export interface AncestorHome {
  overviewData: ServerRecord;
  synopsisList: any[];
  newReportSupportState: boolean;
  needPopup: boolean;
}

export interface ReportState {
  /** Another record after each reset, by which a reply knows that it comes too late. */
  life: object;
  /** Holds just an `errorCode` when the report is not published. */
  home: { homeData?: any; allCheckItem?: any[]; errorCode?: number | string };
  diseaseList: LoadState;
  healthRisksList: LoadState;
  nutritionList: LoadState;
  fitnessClassify: LoadState;
  fitnessClassifyList: LoadState;
  fitnessList: LoadState;
  physiqueList: LoadState;
  medicineClassify: LoadState;
  medicineList: LoadState;
  cancerList: LoadState;
  pregnancyGeneral: LoadState;
  ancestorHome: AncestorHome;
  skinClassify: { classifyData: ServerRecord; code: number | string };
  /** These three go from barcode, hyphen and item id to that item's data. */
  skinSceneData: ServerRecord;
  fitnessSceneV2: ServerRecord;
  fitnessPlanItem: ServerRecord;
  fitnessClassifyV2: ServerRecord;
  fitnessNutritionPlan: ServerRecord;
  fitnessUserInfo: ServerRecord;
  fitnessPlanDetail: ServerRecord;
  geneCard: any;
  fitnessQuestion: { currentIndex: number; questionData: ServerRecord };
}

export interface CommunityCategory {
  mode: string;
  searchHistoryKey: string;
  placeholder: { navName: string; title: string; content: string };
}

export interface CommunityState {
  /** From topic module to its topics; `all` mixes every module. */
  type: Record<string, any[] | undefined>;
  detail: ServerRecord;
  category: CommunityCategory;
}

export interface CompareItemState {
  /** From a member's barcode to the groups of compare items, or to an error code. */
  list: Record<string, any>;
  viewState: { scrollY: number; foldSwitch: any[] };
  crtSelect: { id: string; type: string };
  stringifyTree?: string;
}

export interface GeneRelationState {
  home: { list: any[]; isListEnd: boolean };
  baseInfo: { showFullName: boolean; openRelation?: boolean; showNative?: boolean };
  compare: { geneRelationId: string; data: any };
}

export interface GeneOriginState {
  list: LoadState<{ count: number; isListEnd: boolean; list: any[]; sortType?: any }>;
  clansmanList: LoadState<{ count: number; isListEnd: boolean; list: any[] }>;
}

export interface HealthRecordState {
  finishType: number;
  list: any[];
  count?: number;
  /** Two lists of diagnosed diseases, then one of allergens. */
  collect: any[][];
}

export interface FamilyMember {
  barcode: string;
}

export interface AppState {
  report: ReportState;
  user: UserState;
  /** `siblings`, `children` and `others` hold lists, every other position one member. */
  familyTree: Record<string, FamilyMember | FamilyMember[] | undefined>;
  coupon: { list: any[] };
  /** The last scan; `data` is the scanned text. */
  scanInfo: ServerRecord;
  compareItem: CompareItemState;
  community: CommunityState;
  /** From barcode, hyphen and entry id to a report detail, an error code or nothing. */
  reportDetail: ServerRecord;
  requestType: Record<string, any>;
  messageCount: number;
  grayPublish: Record<string, { match?: boolean } | undefined>;
  geneRelation: GeneRelationState;
  healthRecord: HealthRecordState;
  geneOrigin: GeneOriginState;
}

export type AppDispatch = ThunkDispatch<AppState, undefined, AppAction>;
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, AppAction>;
