import { Keyboard } from 'react-native';
import { FormPage } from '@/components/forms/FormPage';
import { SubmitButton } from '@/components/forms/SubmitButton';
import { useSendOnce } from '@/components/forms/useSendOnce';
import { checkRegister, type PhoneProof, resetPhone } from '@/core/api/login';
import { getUserInfo } from '@/core/api/profile';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { toastService } from '@/core/overlays/toastService';
import { type SendFailure, sendSurely } from '@/core/requests/sendSurely';
import { resultCodes } from '@/core/resultCodes';
import { navigator } from '@/navigation/navigator';
import { PhoneFields } from '../widgets/PhoneFields';
import { usePhone, usePhoneForm } from '../widgets/usePhoneForm';

const refuse = (message: string) => {
  modalLoading.hide();
  toastService.show({ type: 'warn', message });
};

const move = sendSurely({
  send: async (proof: PhoneProof) => (await resetPhone(proof)).data.result,
  find: async ({ phoneNumber }) => (await getUserInfo()).data.phone === phoneNumber || undefined,
  thereCode: resultCodes.USER_EXIST,
  getSubject: ({ phoneNumber }) => phoneNumber,
});

/** Moves the account to another number. */
export const ChangePhone = () => {
  const form = usePhoneForm(usePhone());
  const { phoneNumber, nationCode, authCode } = form;

  const change = async () => {
    let isChanged: boolean;
    try {
      isChanged = (await move({ phoneNumber, nationCode, authCode })).result;
    } catch (error) {
      const { isUnknown, errorMsg } = error as SendFailure;
      refuse((isUnknown && errorMsg) || '更换手机号失败');
      return;
    }
    if (!isChanged) {
      refuse('更换手机号失败');
      return;
    }
    modalLoading.hide();
    alertService.alert(
      '更换成功',
      `更换为 +${nationCode} ${phoneNumber}，为了你的账户安全请重新登录一次。`,
      [{ text: '使用新手机号登录', onPress: navigator.resetToLoginGuide }],
    );
  };

  const submit = useSendOnce(async () => {
    Keyboard.dismiss();
    if (!form.checkPhone()) return;
    modalLoading.show();
    let isTaken: boolean;
    try {
      const { data } = await checkRegister(phoneNumber, nationCode, authCode, 'resetPhone');
      isTaken = data.result;
    } catch {
      refuse('验证码错误');
      return;
    }
    if (isTaken) {
      modalLoading.hide();
      form.setPhoneNumErrorType('register');
    } else {
      await change();
    }
  });

  return (
    <FormPage barTitle="更换手机号">
      <PhoneFields
        form={form}
        authCodeType="resetPhone"
        phonePlaceholder="新手机号"
        onSubmit={submit}
      />
      <SubmitButton text="提交" isReady={form.isComplete} onPress={submit} />
    </FormPage>
  );
};
