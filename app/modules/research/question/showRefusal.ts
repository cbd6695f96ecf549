import { alertService } from '@/core/overlays/alertService';
import { showFailure } from '@/core/overlays/showFailure';
import { askToSendAgain } from '@/core/requests/apiError';
import { isCodeIn, resultCodes } from '@/core/resultCodes';
import type { ApiError } from '@/core/types';

/** Tells why answers were not taken. */
export const showRefusal = (error: ApiError) => {
  // For answers, the service uses the same number as for an expired code: they are not valid.
  if (isCodeIn(resultCodes.QR_CODE_EXPIRED, error.errorCode)) {
    alertService.alert('提交失败，答案录入不合法');
  } else showFailure(askToSendAgain(error), '提交失败，请稍后重试');
};
