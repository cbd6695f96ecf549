import { appConstants } from '@/core/constants';
import { type MainRequestOptions, mainHttpClient } from '@/core/requests/mainHttpClient';
import { resultCodes } from '@/core/resultCodes';
import type { BindSctBody, SctStatusRecord } from '@/core/sampleTypes';
import type { DetectionUpgradeInfo } from '@/core/state/types';
import type { DetectionPerson, PersonBasic } from '@/core/types';

interface Outcome {
  result: boolean;
}

export interface PersonPage {
  list: DetectionPerson[];
  count: number;
  shareCount: number;
  bindCount: number;
}

export interface PersonPageQuery {
  page?: number;
  size?: number;
  keywords?: string | null;
}

export interface BarcodeSuit {
  barcode: string;
  suit: boolean;
  suitProductName?: string;
}

export type PrivacySwitch = keyof typeof appConstants.PRIVACY_SWITCHES;

/** "BOUND" after the binding, "REPORTED" once the report is out. */
export type FreeUpgradeType = 'BOUND' | 'REPORTED';

const { apiVersion } = appConstants;
const handledAccess = { handle: [resultCodes.ULTRA_VIRES] };

// Persons

export const getDetectionPersonListV2 = (
  { page, size, keywords }: PersonPageQuery = {},
  options: MainRequestOptions = {},
) =>
  mainHttpClient.get<PersonPage>('/v2/sct_as/persons/me', {
    params: { page, size, keywords },
    ...options,
  });

export const getDetectionPersonListV2Light = () =>
  mainHttpClient.get<{ list: DetectionPerson[] }>('/v2/sct_as/persons/me/all_lite_persons');

export const getPersonDetail = (person_id: string) =>
  mainHttpClient.get<DetectionPerson>('/v1/sct_as/persons/one', { params: { person_id } });

/** Sends only what has changed; the caller then dispatches `updateSctBaseInfo`. */
export const updateSctInfo = (
  person_id: string,
  body: Omit<PersonBasic, 'habitat'> & { habitat?: string | { name: string; code: string } },
) => mainHttpClient.put('/v1/sct_as/persons/one', body, { params: { person_id } });

export const getResearchSamples = (person_id?: string) =>
  mainHttpClient.get<{ list: any[] }>('/v2/sct_as/persons/research_samples', {
    params: { person_id },
  });

export const getUpgradableSamples = (person_id?: string) =>
  mainHttpClient.get<DetectionUpgradeInfo>('/v2/sct_as/persons/upgradable_persons/one', {
    params: { person_id },
  });

export const getNameLegitimacy = (name: string) =>
  mainHttpClient.get<{ success: boolean; msg?: string }>('/v2/sct_as/persons/name/legitimacy', {
    params: { name },
  });

// Binding

export const bindPerson = (person_id: string | null, body: BindSctBody) =>
  mainHttpClient.post<DetectionPerson>(
    '/v1/sct_as/detections/bind',
    { ...body, version: apiVersion },
    { params: { person_id } },
  );

export const getBindablePersonsV2 = (barcode: string, version: number = apiVersion) =>
  mainHttpClient.get<{ bindablePersons: any[] }>('/v2/sct_as/persons/bindable_persons', {
    params: { barcode, version },
  });

/** Success means that the barcode can be bound. */
export const isSctBindable = (barcode: string) =>
  mainHttpClient.get('/v1/sct_as/detection_persons/bindable', { params: { barcode } });

export const postSuitBarcodes = (barcodes: string[]) =>
  mainHttpClient.post<{ list: BarcodeSuit[] }>(
    '/v2/sct_detection_status/detection_statuses/suit_barcodes/_filter_by_barcodes',
    { barcodes },
  );

export const getFreeUpgradeRecords = ({
  barcode,
  type,
}: {
  barcode: string;
  type: FreeUpgradeType;
}) =>
  mainHttpClient.get<{ needAlert: boolean; popImageUrl?: string }>(
    '/v1/sct_as/free_upgrade_records/_single_filter_by_type',
    { params: { barcode, type } },
  );

export const reportFreeUpgradeView = ({
  barcode,
  type,
}: {
  barcode: string;
  type: FreeUpgradeType;
}) =>
  mainHttpClient.put('/v1/sct_as/free_upgrade_records/mark_alerted', undefined, {
    params: { barcode, type },
  });

// Sharing and privacy

export const getShareTicket = (person_id: string) =>
  mainHttpClient.get<{ ticket: string }>('/v1/sct_as/persons/shares/ticket', {
    params: { person_id },
  });

/** Takes a person over whose share code was scanned. */
export const bindSharePerson = (ticket: string) =>
  mainHttpClient.post<DetectionPerson>('/v1/sct_as/persons/shares', {}, { params: { ticket } });

/** A person's results as one other user may read them. */
export interface PersonShare {
  id: string;
  /** Missing when the account is gone. */
  user?: { userId: string; username?: string; avatar?: string; mobile?: string };
}

export const fetchSctShareList = (person_id: string) =>
  mainHttpClient.get<{ list: PersonShare[] }>('/v1/sct_as/persons/shares/_filter_by_person_id', {
    params: { person_id },
  });

/** Without a user it gives up this account's own access to a person shared with it. */
export const deauthorize = (person_id: string, share_user_id?: string) =>
  mainHttpClient.delete<Outcome>('/v1/sct_as/persons/shares', {
    params: { person_id, share_user_id },
    ...handledAccess,
  });

export const getSctPrivacySwitchStatus = (person_id: string, features: string | PrivacySwitch[]) =>
  mainHttpClient.get<{ statuses: Partial<Record<PrivacySwitch, boolean>> }>(
    '/v1/sct_as/subject_privacy_switches/me',
    { params: { features, person_id } },
  );

export const updateSctPrivacySwitchStatus = (
  person_id: string,
  { feature, open = true }: { feature: PrivacySwitch; open?: boolean },
) =>
  mainHttpClient.put(
    '/v1/sct_as/subject_privacy_switches/me',
    { feature, open },
    { params: { person_id } },
  );

// Samples

export const getSctStatus = (barcode: string) =>
  mainHttpClient.get<SctStatusRecord>('/v2/sct_detection_status/detection_statuses/me', {
    params: { barcode },
  });

/** Without a person those of the whole account. */
export const getWaitingSctStatus = (person_id?: string, options: MainRequestOptions = {}) =>
  mainHttpClient.get<{ list: any[] }>('/v1/sct_detection_status/detection_statuses/waiting/me', {
    params: { person_id },
    ...options,
  });

export const postSampleCollectData = (barcode: string, collectDate: any) =>
  mainHttpClient.post(
    '/v1/sct_detection_status/sample_collect',
    { barcode, collectDate },
    { params: { barcode } },
  );

export const getCanDownloadOriginData = (barcode: string) =>
  mainHttpClient.get<Outcome>('/v1/sct/can_download_raw_data', { params: { barcode } });

export const getChipStatus = (barcode: string) =>
  mainHttpClient.get<Outcome>('/api/sct/chip-status', { params: { barcode } });

export const putFirstViewDate = (barcode: string) =>
  mainHttpClient.put('/api/sct/detection_persons/first_view_date', undefined, {
    params: { barcode },
  });

// Others

/** Advisory: callers go on as if the text were clean when the request fails. */
export const checkHasSensitiveWord = (text: string) =>
  mainHttpClient.post<{ success: boolean }>('/v1/common/antispam/texts', { texts: [text] });

export const updateAppPushUser = (body: {
  deviceId: string;
  pushId?: string;
  person_id?: string;
  currentBarcode?: string;
  isOpenNotify?: boolean;
}) => mainHttpClient.put('/api/push/app-push-user', body, handledAccess);
