import { type AlertOption, alertService } from '@/core/overlays/alertService';
import { hasNoAnswer, hasNotice, toApiError } from '@/core/requests/apiError';
import type { ApiError } from '@/core/types';
import { navigator } from '@/navigation/navigator';

interface Way {
  title: string;
  message: string;
  option?: AlertOption;
}

/**
 * For steps that use up an SMS code which the service has accepted a moment before. When no answer
 * comes, the step may have been taken: says so and leads on. `refuse` tells what the service says.
 */
export const explainUsedCode = (
  failure: unknown,
  refuse: (error: ApiError) => void,
  { title, message, option = { text: '去登录', onPress: navigator.resetToLoginGuide } }: Way,
) => {
  const error = toApiError(failure);
  if (hasNoAnswer(error)) alertService.alert(title, message, [option]);
  else if (!hasNotice(error)) refuse(error);
};
