import { appEvents, eventType } from '../appEvents';
import { toApiError } from '../requests/apiError';
import { toastService } from './toastService';

/** Tells why a request has failed: in the service's own words, or in these when it has none. */
export const showFailure = (error: unknown, words: string, type: 'error' | 'warn' = 'error') => {
  const { errorMsg, isOpen } = toApiError(error);
  toastService.show({ type, message: errorMsg || words });
  if (isOpen) appEvents.emit(eventType.resultIsOpen);
};
