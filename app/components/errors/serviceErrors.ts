import { isCodeIn, resultCodes } from '@/core/resultCodes';
import type { HeavyLoadType } from './HeavyLoad';

const { CLIENT_UNKNOWN_ERROR, ECONNABORTED, SERVERS_UNKNOWN_ERROR, SERVERS_ERROR } = resultCodes;

/** The page for a code that says that the service could not be reached or did not work. */
export const serviceErrorOf = (code: unknown): HeavyLoadType | undefined => {
  if (code === CLIENT_UNKNOWN_ERROR || code === ECONNABORTED) return 'networkError';
  if (code === SERVERS_UNKNOWN_ERROR || isCodeIn(SERVERS_ERROR, code)) return 'serverError';
  return undefined;
};
