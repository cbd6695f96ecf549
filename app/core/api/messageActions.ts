import { inSession } from '@/core/requests/inSession';
import { sequence } from '@/core/requests/latest';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { FETCH_MESSAGE_COUNT } from '@/core/state/actionTypes';
import type { AppThunk } from '@/core/state/types';

const unreadCounts = sequence();

export const fetchMessagesUnreadCount =
  (): AppThunk<Promise<void> | undefined> => (dispatch, getState) => {
    if (!getState().user.token) return undefined;
    const mayWrite = unreadCounts();
    return inSession(() =>
      mainHttpClient.get<{ result: number }>('/api/community/messages/alert/count', {
        isOptional: true,
      }),
    ).then((reply) => {
      if (reply && mayWrite())
        dispatch({ type: FETCH_MESSAGE_COUNT, messageCount: reply.data.result });
    });
  };
