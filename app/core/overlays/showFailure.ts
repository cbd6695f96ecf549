import { appEvents, eventType } from '../appEvents';
import { toApiError } from '../requests/apiError';
import { isCodeIn, resultCodes } from '../resultCodes';
import { isLoginSelector } from '../state/accountSelectors';
import { stateStore } from '../state/store';
import type { ApiError } from '../types';
import { getOverlays } from './overlays';
import { toastService } from './toastService';

const openWords = {
  shows: '尚未收到结果，联网后会显示最新状态',
  sendAgain: '尚未收到结果，请检查网络后重试，不会重复提交',
};

/**
 * The client tells it in a window of its own, which nothing must cover, or it is the end of an earlier
 * session, of which whoever has logged in since hears nothing.
 */
export const needsNoWords = ({ errorCode, isPast }: ApiError) =>
  isCodeIn(resultCodes.TOKEN_ERROR, errorCode)
    ? !!isPast && isLoginSelector(stateStore.getState())
    : isCodeIn([resultCodes.SERVICE_UNDER_MAINTENANCE, resultCodes.VERSION_OLD], errorCode) &&
      getOverlays().some(({ kind }) => kind === 'guideTips');

/**
 * What the user has to read about a failed request: the service's own words, or these when it has none.
 * After a change whose result is open, what shows loads anew.
 */
export const reloadAndExplain = (error: unknown, words: string) => {
  const { errorMsg, open } = toApiError(error);
  if (!open) return errorMsg || words;
  appEvents.emit(eventType.resultIsOpen, open === 'sendAgain');
  return openWords[open];
};

export const showFailure = (error: unknown, words: string, type: 'error' | 'warn' = 'error') => {
  const message = reloadAndExplain(error, words);
  if (!needsNoWords(toApiError(error))) toastService.show({ type, message });
};
