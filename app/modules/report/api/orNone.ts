import { isNotThere, toApiError } from '@/core/requests/apiError';
import type { ApiReply } from '@/core/types';

/** For what only stands beside a result: that there is none of it says nothing of the result. */
export const orNone = (request: Promise<ApiReply>): Promise<ApiReply> =>
  request.catch((error) => {
    if (isNotThere(toApiError(error))) return { code: 0, data: undefined };
    throw error;
  });
