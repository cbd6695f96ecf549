import { createInitialState } from '../initialState';
import { sliceReducer } from './sliceReducer';

export const scanInfoReducer = sliceReducer(() => createInitialState().scanInfo, {
  SAVE_SCAN_INFO: (_, { scanInfo }) => scanInfo,
  RESET_SCAN_INFO: (slice) => ({ ...slice, data: {} }),
});
