import { createInitialState } from '../initialState';
import type { AppState } from '../types';
import { sliceReducer } from './sliceReducer';

type Statuses = AppState['requestType'];

export interface RequestTypeActions {
  SET_REQUEST_STATUS: { payload: { type: string; value: Statuses[string] } };
}

export const requestTypeReducer = sliceReducer<Statuses, RequestTypeActions>(
  () => createInitialState().requestType,
  {
    SET_REQUEST_STATUS: (statuses, { payload: { type, value } }) => ({
      ...statuses,
      [type]: value,
    }),
  },
);
