import { StyleSheet, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { checkRegister, loginByIdentify } from '@/core/api/accountRequests';
import { modalLoading } from '@/core/overlays/modalLoading';
import { toastService } from '@/core/overlays/toastService';
import type { ApiError } from '@/core/types';
import { successCb } from '../session';
import { signUp } from '../signUp';
import { FooterAgreement } from '../widgets/FooterAgreement';
import { PhoneFields } from '../widgets/PhoneFields';
import { usePhoneForm } from '../widgets/usePhoneForm';
import { useSendOnce } from '../widgets/useSendOnce';

export interface LoginFormProps {
  phoneNumber: string;
  nationCode: number;
  changePhoneNumber: (phoneNumber: string) => void;
  changeNationCode: (code: number) => void;
}

/** Logs in with an SMS code; a number without an account gets one on the way. */
export const LoginByIdentify = (props: LoginFormProps) => {
  const { phoneNumber, nationCode } = props;
  const form = usePhoneForm(phoneNumber, nationCode);
  const { authCode, isComplete, checkPhone, showFailure } = form;

  const login = async () => {
    const refuse = (message = '登录失败，请稍后重试') => {
      modalLoading.hide();
      toastService.show({ type: 'warn', message });
    };
    let reply: Awaited<ReturnType<typeof loginByIdentify>>;
    try {
      reply = await loginByIdentify(phoneNumber, authCode, nationCode);
    } catch (error) {
      refuse((error as ApiError).errorMsg);
      return;
    }
    if (reply.data?.loginState === false) refuse();
    else await successCb(reply.data, phoneNumber, nationCode);
  };

  const loginSubmit = useSendOnce(async () => {
    if (!checkPhone()) return;
    modalLoading.show();
    let isRegistered: boolean;
    try {
      const { data } = await checkRegister(phoneNumber, nationCode, authCode, 'mobileLogin');
      isRegistered = data.result;
    } catch (error) {
      modalLoading.hide();
      showFailure(error);
      return;
    }
    await (isRegistered ? login() : signUp({ phoneNumber, nationCode, authCode }));
  });

  return (
    <>
      <PhoneFields {...props} form={form} onSubmit={loginSubmit} />
      <FooterAgreement isFooter={false} />
      <View style={styles.button}>
        <FullButton
          type="small"
          disableType="small"
          disabled={!isComplete}
          handlePress={loginSubmit}
        >
          登录
        </FullButton>
      </View>
    </>
  );
};

const styles = StyleSheet.create({ button: { marginTop: 20 } });
