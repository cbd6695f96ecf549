import { showFailure } from '@/core/overlays/showFailure';
import { toApiError } from '@/core/requests/apiError';
import { inReport } from '@/core/requests/inReport';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';
import { REMOVE_REPORT_DATA, SET_REPORT_DATA, SUGGEST_FEEDBACK } from '@/core/state/actionTypes';
import type { AppState, AppThunk } from '@/core/state/types';
import type { ApiReply } from '@/core/types';
import { multiResponseListToObject } from '@/core/utils';
import { orNone } from '../api/orNone';
import { isEmptyData } from './isEmptyData';

export const REPORT = 'REPORT';

const reportKeyOf = (state: AppState, entryId: string) => `${state.user.currentBarcode}-${entryId}`;

const loadingKeyOf = (state: AppState, entryId: string) =>
  `${REPORT}-${reportKeyOf(state, entryId)}`;

/** The item as it is held: its record, the code of a failure, or nothing. */
export const getReportDetail = (state: AppState, entryId: string) =>
  state.reportDetail[reportKeyOf(state, entryId)];

/** An item that isn't there counts as loading: it has not been asked for yet. */
export const isDetailLoading = (state: AppState, entryId: string): boolean =>
  getReportDetail(state, entryId) === undefined ||
  !!state.requestType[loadingKeyOf(state, entryId)];

export const setRequestStatus = (key: string, value: boolean) => ({
  type: 'SET_REQUEST_STATUS' as const,
  payload: { type: key, value },
});

const get = (url: string, params?: Record<string, string>) => mainHttpClient.get(url, { params });
const agreement = (barcode: string) => orNone(get('/v3/questionnaire/agreement', { barcode }));
const familyContrast = (barcode: string, id: string, module: string) =>
  orNone(get('/v3/report/family-contrast/item', { barcode, id, module }));

type Requests = (barcode: string, itemId: string) => Promise<ApiReply>[];

/**
 * Loads an item of the current barcode once; where replies share a field, the last one counts. The
 * keys are formed here, so that the reply is filed under the barcode it was asked for.
 */
const fetchDetail =
  (send: Requests) =>
  (itemId: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (!isEmptyData(getReportDetail(state, itemId))) return;
    const { currentBarcode } = state.user;
    const reportKey = reportKeyOf(state, itemId);
    const loadingKey = loadingKeyOf(state, itemId);

    const store = (value: unknown) => {
      dispatch(setRequestStatus(loadingKey, false));
      dispatch({ type: SET_REPORT_DATA, payload: { reportKey, value } });
    };
    dispatch(setRequestStatus(loadingKey, true));
    inReport(async () => Promise.all(send(currentBarcode, itemId))).then(
      (replies) => {
        // The item comes first; without it the others say nothing of a result.
        if (replies) store(isEmptyData(replies[0].data) ? {} : multiResponseListToObject(replies));
      },
      (error) => store(toApiError(error).errorCode),
    );
  };

export const fetchHealthRiskDetail = fetchDetail((barcode, itemId) => [
  get(path`/v3/report/disease/${itemId}`, { barcode, itemId }),
  agreement(barcode),
  familyContrast(barcode, itemId, 'disease'),
]);

export const fetchPhysiqueDetail = fetchDetail((barcode, itemId) => [
  get(path`/v3/report/trait/${itemId}`, { barcode, itemId }),
  agreement(barcode),
  familyContrast(barcode, itemId, 'trait'),
]);

export const fetchNutritionDetail = fetchDetail((barcode, itemId) => [
  get(path`/v3/report/nutrition/${itemId}`, { barcode, itemId }),
]);

export const fetchMedicineDetail = fetchDetail((barcode, itemId) => [
  get(path`/v3/report/drug/${itemId}`, { barcode, itemId }),
]);

export const fetchDiseaseDetail = fetchDetail((barcode, itemId) => [
  get(path`/v3/report/inherit/${itemId}`, { barcode, itemId }),
]);

export const fetchCancerDetail = fetchDetail((barcode, itemId) => [
  get(path`/api/report/cancer/${itemId}`, { barcode, itemId }),
  get(path`/api/report/cancer/static/${itemId}`),
]);

export const fetchCancerGeneDetail = fetchDetail((barcode, type) => [
  get(path`/api/report/cancer/gene/${type}`, { barcode }),
  get(path`/api/report/cancer/gene/static/${type}`),
  agreement(barcode),
]);

export const fetchFitness15Detail = fetchDetail((barcode, itemId) => [
  get(path`/v3/report/fitness/${itemId}`, { barcode, itemId }),
  agreement(barcode),
]);

export const fetchFitnessDetail = fetchDetail((barcode, itemId) => [
  get(path`/v1/report/sport/${itemId}`, { barcode, itemId }),
  get(path`/api/report/sport/static/${itemId}`),
  agreement(barcode),
]);

export const fetchPregnancyNutritionDetail = fetchDetail((barcode, itemId) => [
  get(path`/v3/report/pregnancy/${itemId}`, { barcode, itemId }),
]);

/** Marked as loading first, a removed item starts on the loading page when it is next opened. */
export const removeReportData =
  (entryId: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    dispatch(setRequestStatus(loadingKeyOf(state, entryId), true));
    dispatch({ type: REMOVE_REPORT_DATA, payload: { reportKey: reportKeyOf(state, entryId) } });
  };

/** Tells the service whether an item has helped. Never rejects. */
export const suggestFeedback =
  (id: string, module: string, name: string, like: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { currentBarcode: barcode } = getState().user;
    const reportKey = reportKeyOf(getState(), id);
    const held = () => getState().reportDetail[reportKey];
    const before = held()?.feedback;
    const feedback = await mainHttpClient
      .post(
        '/api/sct/feedback',
        { item: { id, module, name }, like },
        { params: { barcode }, isRepeatable: true },
      )
      .then(
        () => ({ like }),
        (error) => {
          showFailure(error, '提交失败，请稍后重试');
          // A vote that was accepted stays when the next one fails.
          return before ?? {};
        },
      );
    // The screen may have dropped the item meanwhile: a vote alone is no item.
    if (!isEmptyData(held())) {
      dispatch({ type: SUGGEST_FEEDBACK, payload: { reportKey, feedback } });
    }
  };
