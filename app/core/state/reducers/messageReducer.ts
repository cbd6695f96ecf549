import { createInitialState } from '../initialState';
import { sliceReducer } from './sliceReducer';

export interface MessageActions {
  FETCH_MESSAGE_COUNT: { messageCount: number };
}

/** The number of unread community messages. */
export const messageReducer = sliceReducer<number, MessageActions>(
  () => createInitialState().messageCount,
  {
    FETCH_MESSAGE_COUNT: (_, { messageCount }) => messageCount,
  },
);
