import { createInitialState } from '../initialState';
import type { ScanInfo } from '../types';
import { sliceReducer } from './sliceReducer';

export interface ScanInfoActions {
  SAVE_SCAN_INFO: { scanInfo: ScanInfo };
  RESET_SCAN_INFO: object;
}

export const scanInfoReducer = sliceReducer<ScanInfo, ScanInfoActions>(
  () => createInitialState().scanInfo,
  {
    SAVE_SCAN_INFO: (_, { scanInfo }) => scanInfo,
    RESET_SCAN_INFO: (slice) => ({ ...slice, data: {} }),
  },
);
