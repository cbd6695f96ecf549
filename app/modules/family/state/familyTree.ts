import { inSession } from '@/core/requests/inSession';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { FETCH_FAMILY_MEMBER, RESET_FAMILY_MEMBER } from '@/core/state/actionTypes';
import type { AppThunk } from '@/core/state/types';
import type { ApiReply } from '@/core/types';

/** Loads who stands where on the family tree. Resolves with nothing when the user has changed. */
export const fetchFamilyMember =
  (): AppThunk<Promise<ApiReply | undefined>> => async (dispatch) => {
    const reply = await inSession(() => mainHttpClient.get('/v1/user/family'));
    if (reply) dispatch({ type: FETCH_FAMILY_MEMBER, family: reply.data?.family });
    return reply;
  };

export const resetFamilyMember = () => ({ type: RESET_FAMILY_MEMBER }) as const;
