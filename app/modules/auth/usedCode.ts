import { alertService } from '@/core/overlays/alertService';
import { hasNoAnswer, toApiError } from '@/core/requests/apiError';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import { navigator } from '@/navigation/navigator';

interface Way {
  title: string;
  message: string;
  text?: string;
  onPress?: () => void;
}

/**
 * For steps that use up an SMS code which the service has accepted a moment before. When it is refused
 * now, or no answer comes, the step may have been taken: says so and leads on. False for any other
 * failure.
 */
export const explainUsedCode = (
  failure: unknown,
  { title, message, text = '去登录', onPress = navigator.resetToLoginGuide }: Way,
) => {
  const error = toApiError(failure);
  const { AUTH_CODE_ERROR, USER_EXIST } = resultCodes;
  if (!hasNoAnswer(error) && !isCodeIn([AUTH_CODE_ERROR, USER_EXIST], error.errorCode))
    return false;
  alertService.alert(title, message, [{ text, onPress }]);
  return true;
};
