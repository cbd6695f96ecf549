import { authPhoneByThirdPlatform, type LoginResult } from '@/core/api/login';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { resultCodes } from '@/core/resultCodes';
import type { ApiError, ApiReply } from '@/core/types';
import { navigator } from '@/navigation/navigator';
import { getDeviceId } from '@/platform/device';
import { successCb } from '../session';

/** What the binding screen hands on. */
export interface ProvenPhone {
  phoneNumber: string;
  nationCode: number;
  authCode: string;
}

export const alertBindingFailure = ({ errorCode, errorMsg }: ApiError) =>
  alertService.alert('', errorMsg || '绑定失败，请稍后重试', [
    errorCode === resultCodes.USER_EXIST
      ? { text: '确定', onPress: navigator.resetToLoginGuide }
      : { text: '知道了' },
  ]);

interface Binding extends ProvenPhone {
  authPlatform: string;
  /** Names the user of the chat platform. */
  identify?: string;
  /** The token of the account that signed in without a number. */
  token?: string;
  name?: string;
  avatar?: string;
}

/** Binds a proven number to an account of another platform and logs in. */
export const bindPhone = async (binding: Binding): Promise<void> => {
  modalLoading.show();
  let reply: ApiReply<LoginResult>;
  try {
    const deviceId = await getDeviceId();
    reply = await authPhoneByThirdPlatform({ ...binding, deviceId, agreedUserAgreement: true });
  } catch (error) {
    modalLoading.hide();
    alertBindingFailure(error as ApiError);
    return;
  }
  await successCb(reply.data, '', binding.nationCode);
};
