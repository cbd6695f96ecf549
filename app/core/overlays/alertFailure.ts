import { hasNoAnswer, toApiError } from '../requests/apiError';
import { type AlertOption, alertService } from './alertService';
import { needsNoWords, reloadAndExplain, showFailure } from './showFailure';

/**
 * For a refusal that the user has to read. Without one it is told as any other failure, unless the dialog
 * has `options` of its own.
 */
export const alertFailure = (
  error: unknown,
  title: string,
  words: string,
  options?: AlertOption[],
) => {
  const failure = toApiError(error);
  const isPlain = !options && (!failure.errorMsg || hasNoAnswer(failure));
  if (isPlain || needsNoWords(failure)) showFailure(error, words);
  else alertService.alert(title, reloadAndExplain(error, words), options ?? [{ text: '知道了' }]);
};
