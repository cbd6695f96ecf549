import { createInitialState } from '../initialState';
import type { AppState } from '../types';
import { sliceReducer } from './sliceReducer';

type Matches = AppState['grayPublish'];

export interface GrayPublishActions {
  FETCH_GRAY_LEVEL_INFO: { grayPublish: Matches };
}

export const grayPublishReducer = sliceReducer<Matches, GrayPublishActions>(
  () => createInitialState().grayPublish,
  {
    FETCH_GRAY_LEVEL_INFO: (slice, { grayPublish }) => ({ ...slice, ...grayPublish }),
  },
);
