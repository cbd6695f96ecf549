import { appConstants } from '@/core/constants';
import { inSession } from '@/core/requests/inSession';
import { latest } from '@/core/requests/latest';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import type { CheckProgressInfo, SctStatusRecord } from '@/core/sampleTypes';
import { FETCH_SCT_STATUS, UPDATE_CHECK_PROGRESS_INFO } from '@/core/state/actionTypes';
import type { AppThunk } from '@/core/state/types';
import type { ApiError, ApiReply } from '@/core/types';
import { getSctStatus } from './samples';

export const fetchSctStatus =
  (
    barcode: string,
    successCb?: (status: SctStatusRecord) => void,
    failCb?: (error: ApiError) => void,
  ): AppThunk =>
  (dispatch, getState) => {
    inSession(() => getSctStatus(barcode))
      .then((reply) => {
        if (!reply) return;
        dispatch({ type: FETCH_SCT_STATUS, sctStatus: reply.data, barcode });
        successCb?.(getState().user.detectionStatuses[barcode] ?? reply.data);
      })
      .catch((error) => failCb?.(error));
  };

/** The same for every stored record that shows this barcode: those of its set hold it as well. */
export const refreshSctStatus =
  (barcode: string): AppThunk =>
  (dispatch, getState) => {
    const records = Object.entries(getState().user.detectionStatuses);
    const holding = records.filter(([, record]) =>
      record?.statusList.some((entry) => entry.barcode === barcode),
    );
    for (const key of new Set([barcode, ...holding.map(([own]) => own)])) {
      dispatch(fetchSctStatus(key));
    }
  };

export const setCheckProgressInfo = (checkProgressInfo: CheckProgressInfo) => ({
  type: UPDATE_CHECK_PROGRESS_INFO,
  checkProgressInfo,
});

const newestLookup = latest();

/**
 * Looks a barcode up before it is bound. Always resolves, with the reply or with the failure; only
 * the newest lookup of a session writes to the store.
 */
export const fetchBarcodeProductsInfo =
  (
    barcode: string,
    config_key = 'DETECTION_PRODUCT_CONFIG_NEW',
    version: number = appConstants.apiVersion,
  ): AppThunk<Promise<ApiReply<CheckProgressInfo> | ApiError>> =>
  async (dispatch) => {
    dispatch(setCheckProgressInfo({}));
    const lookup = mainHttpClient
      .get<CheckProgressInfo>('/v1/sct_as/detections/_single_filter_by_barcode', {
        params: { barcode, config_key, version },
      })
      .catch((error: ApiError) => error);
    const outcome = await newestLookup(() => lookup);
    if (outcome) dispatch(setCheckProgressInfo(('data' in outcome && outcome.data) || {}));
    return lookup;
  };
