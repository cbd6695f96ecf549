import { createInitialState } from '../initialState';
import { isRecord } from './isRecord';
import { sliceReducer } from './sliceReducer';

/** Details of report entries under barcode, hyphen and entry id. */
export const reportDetailReducer = sliceReducer(() => createInitialState().reportDetail, {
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
});
