import { createInitialState } from '../initialState';
import { sliceReducer } from './sliceReducer';

export const requestTypeReducer = sliceReducer(() => createInitialState().requestType, {
  SET_REQUEST_STATUS: (statuses, { payload: { type, value } }) => ({ ...statuses, [type]: value }),
});
