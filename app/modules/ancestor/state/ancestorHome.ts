import { toApiError } from '@/core/requests/apiError';
import { inReport } from '@/core/requests/inReport';
import { resultCodes } from '@/core/resultCodes';
import { RECEIVE_ANCESTOR_HOME } from '@/core/state/actionTypes';
import { getDetectionsByCapSelector } from '@/core/state/selectors';
import type { AppState, AppThunk, ReportState } from '@/core/state/types';
import type { ApiError } from '@/core/types';
import { getReportHome } from '@/modules/report/api/home';
import { getAncestryPopupState, getAncestrySynopses } from '../api/home';

const receive =
  (change: Partial<ReportState['ancestorHome']>): AppThunk =>
  (dispatch, getState) => {
    const { ancestorHome } = getState().report;
    dispatch({ type: RECEIVE_ANCESTOR_HOME, ancestorHome: { ...ancestorHome, ...change } });
  };

const checkPublished = (state: AppState) => {
  const detections = getDetectionsByCapSelector(state, 'ancestry');
  if (detections.length === 1 && !detections[0].hasReport) {
    throw { errorCode: resultCodes.NOT_PUBLISHED };
  }
  return detections;
};

/** Whether the ancestry tab has to introduce itself to the current person. */
export const fetchAncestorHomeGuideState =
  (): AppThunk<Promise<boolean | undefined>> => async (dispatch, getState) => {
    const reply = await inReport(() => getAncestryPopupState(getState().user.currentPersonId));
    if (!reply) return undefined;
    const needPopup = !!reply.data?.needPopUp;
    dispatch(receive({ needPopup }));
    return needPopup;
  };

/**
 * Loads the home of the ancestry report. Rejects when there is none yet; a failed request is a
 * result, and nothing is one that came too late.
 */
export const fetchAncestorOverview =
  (): AppThunk<Promise<object | ApiError | undefined>> => async (dispatch, getState) => {
    const detections = checkPublished(getState());
    if (!detections.some(({ hasReport }) => hasReport)) throw {};
    try {
      const { currentBarcode } = getState().user;
      const reply = await inReport(() => getReportHome(currentBarcode, 'ANCESTRY'));
      if (reply) dispatch(receive({ overviewData: reply.data }));
      return reply?.data;
    } catch (error) {
      return toApiError(error);
    }
  };

export const fetchAncestorReportSynopsis =
  (): AppThunk<Promise<{ list: any[] } | undefined>> => async (dispatch, getState) => {
    checkPublished(getState());
    const reply = await inReport(getAncestrySynopses);
    if (reply) dispatch(receive({ synopsisList: reply.data?.list }));
    return reply?.data;
  };
