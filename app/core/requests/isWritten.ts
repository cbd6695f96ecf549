import { isRecord } from '@/core/isRecord';
import type { ApiReply } from '@/core/types';
import { toApiError } from './apiError';

/**
 * Whether a change holds, also when the service doesn't say that it has written it. Phones and browsers
 * repeat a request by themselves, and the second one has nothing left to write: then `ask` tells.
 */
export const isWritten = async (
  { data }: ApiReply<boolean | { result?: boolean } | undefined>,
  ask: () => Promise<boolean>,
) => {
  if ((isRecord(data) ? data.result : data) === true) return true;
  try {
    return await ask();
  } catch (error) {
    throw { ...toApiError(error), open: 'shows' };
  }
};
