import { alertService } from '@/core/overlays/alertService';
import { toApiError } from '@/core/requests/apiError';
import { resultCodes } from '@/core/resultCodes';
import type { ApiError } from '@/core/types';

/**
 * For steps that use up an SMS code which the service has accepted a moment before. When no answer
 * comes, or the code counts as used, the step may have been taken: phones and browsers repeat a request
 * by themselves. Says so with `message`, and how to go on. `refuse` tells of any other refusal.
 */
export const explainUsedCode = (
  failure: unknown,
  refuse: (error: ApiError) => void,
  message: string,
) => {
  const error = toApiError(failure);
  const isUsed = error.errorCode === resultCodes.AUTH_CODE_ERROR;
  if (isUsed || error.open) {
    alertService.alert(isUsed ? error.errorMsg : '没有收到结果', message, [{ text: '知道了' }]);
  } else refuse(error);
};
