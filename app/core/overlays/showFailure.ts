import { toApiError } from '../requests/apiError';
import { toastService } from './toastService';

/** Tells why a request has failed: in the service's own words, or in these when it has none. */
export const showFailure = (error: unknown, words: string, type: 'error' | 'warn' = 'error') =>
  toastService.show({ type, message: toApiError(error).errorMsg || words });
