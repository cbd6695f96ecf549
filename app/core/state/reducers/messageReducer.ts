import { createInitialState } from '../initialState';
import { sliceReducer } from './sliceReducer';

/** The number of unread community messages. */
export const messageReducer = sliceReducer(() => createInitialState().messageCount, {
  FETCH_MESSAGE_COUNT: (_, { messageCount }) => messageCount,
});
