import { appEvents, eventType } from '../appEvents';
import { hasNotice, sendAgain, toApiError } from '../requests/apiError';
import { toastService } from './toastService';

/**
 * What the user has to read about a failed request: the service's own words, or these when it has none.
 * After a change whose result is open, what shows loads anew.
 */
export const explainFailure = (error: unknown, words: string) => {
  const { errorMsg, openMsg } = toApiError(error);
  if (openMsg) appEvents.emit(eventType.resultIsOpen, openMsg === sendAgain);
  return openMsg || errorMsg || words;
};

export const showFailure = (error: unknown, words: string, type: 'error' | 'warn' = 'error') => {
  const message = explainFailure(error, words);
  if (!hasNotice(toApiError(error))) toastService.show({ type, message });
};
