import { isRecord } from '@/core/isRecord';
import { createInitialState } from '../initialState';
import type { AppState } from '../types';
import { sliceReducer } from './sliceReducer';

type Details = AppState['reportDetail'];

export interface ReportDetailActions {
  SET_REPORT_DATA: { payload: { reportKey: string; value: Details[string] } };
  REMOVE_REPORT_DATA: { payload: { reportKey: string } };
  SUGGEST_FEEDBACK: { payload: { reportKey: string; feedback: any } };
  RESET_REPORT_STORE: object;
}

const initial = () => createInitialState().reportDetail;

export const reportDetailReducer = sliceReducer<Details, ReportDetailActions>(initial, {
  SET_REPORT_DATA: (details, { payload: { reportKey, value } }) => ({
    ...details,
    [reportKey]: value,
  }),
  REMOVE_REPORT_DATA: (details, { payload: { reportKey } }) => ({
    ...details,
    [reportKey]: undefined,
  }),
  SUGGEST_FEEDBACK: (details, { payload: { reportKey, feedback } }) => ({
    ...details,
    [reportKey]: { ...(isRecord(details[reportKey]) && details[reportKey]), feedback },
  }),
  RESET_REPORT_STORE: initial,
});
