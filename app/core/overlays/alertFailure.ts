import { hasNoAnswer, hasNotice, toApiError } from '../requests/apiError';
import { alertService } from './alertService';
import { showFailure } from './showFailure';

/** For a refusal that the user has to read. Without one it is told as any other failure. */
export const alertFailure = (error: unknown, title: string, words: string) => {
  const failure = toApiError(error);
  const isPlain = !failure.errorMsg || hasNoAnswer(failure) || hasNotice(failure);
  if (isPlain) showFailure(error, words);
  else alertService.alert(title, failure.errorMsg, [{ text: '知道了' }]);
};
