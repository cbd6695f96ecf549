import { signUpByThirdPlatform, type ThirdPlatformLogin } from '@/core/api/login';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { toastService } from '@/core/overlays/toastService';
import type { ApiError } from '@/core/types';
import { type AppleIdentity, signInWithApple } from '@/platform/appleSignIn';
import { successCb } from '../session/afterLogin';

export const loginByApple = async () => {
  let identity: AppleIdentity;
  try {
    identity = await signInWithApple();
  } catch (error) {
    alertService.alert('授权失败', (error as ApiError).errorMsg, [{ text: '重试' }]);
    return;
  }
  modalLoading.show();
  let result: ThirdPlatformLogin | undefined;
  try {
    const request = { authPlatform: 'SIMPLE_APPLE', alias: 'APPLE_KL', ...identity };
    result = (await signUpByThirdPlatform(request)).data;
  } catch {
    modalLoading.hide();
    toastService.show({ type: 'warn', message: '授权失败，请稍后重试' });
    return;
  }
  await successCb(result?.loginRes, result?.phoneNumber, result?.nationCode);
};
