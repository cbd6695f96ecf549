import { createInitialState } from '../initialState';
import { sliceReducer } from './sliceReducer';

export const grayPublishReducer = sliceReducer(() => createInitialState().grayPublish, {
  FETCH_GRAY_LEVEL_INFO: (slice, { grayPublish }) => ({ ...slice, ...grayPublish }),
});
