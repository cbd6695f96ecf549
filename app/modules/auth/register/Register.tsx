import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { ACTION_BLUE, FONT_LIGHT_BLACK, fonts } from '@/components/tokens';
import { checkRegister } from '@/core/api/accountRequests';
import { appConstants } from '@/core/constants';
import { modalLoading } from '@/core/overlays/modalLoading';
import { navigator } from '@/navigation/navigator';
import { signUp } from '../signUp';
import { FooterAgreement } from '../widgets/FooterAgreement';
import { FormPage } from '../widgets/FormPage';
import { PhoneFields } from '../widgets/PhoneFields';
import { usePhoneForm } from '../widgets/usePhoneForm';
import { useSendOnce } from '../widgets/useSendOnce';

const gotoLogin = () => {
  const below = navigator.getCurrentRouteStack().at(-2);
  if (below?.routeName === 'auth/login') navigator.pop();
  else navigator.push('auth/login');
};

export const Register = () => {
  const [phoneNumber, setPhoneNumber] = useState('');
  const [nationCode, setNationCode] = useState(appConstants.chinaNationCode.code);
  const form = usePhoneForm(phoneNumber, nationCode);
  const { authCode, showFailure, setPhoneNumErrorType } = form;

  const loginSubmit = useSendOnce(async () => {
    if (!form.checkPhone()) return;
    modalLoading.show();
    let isRegistered: boolean;
    try {
      const { data } = await checkRegister(phoneNumber, nationCode, authCode, 'mobileLogin');
      isRegistered = data.result;
    } catch (error) {
      modalLoading.hide();
      setPhoneNumErrorType('none');
      showFailure(error);
      return;
    }
    if (isRegistered) {
      modalLoading.hide();
      setPhoneNumErrorType('register');
    } else {
      await signUp({ phoneNumber, nationCode, authCode });
    }
  });

  return (
    <FormPage
      title="注册"
      header={<KLNavigationBar left={{ type: 'back' }} isBlur={false} hasBottomBorder={false} />}
    >
      <PhoneFields
        form={form}
        phoneNumber={phoneNumber}
        nationCode={nationCode}
        changePhoneNumber={setPhoneNumber}
        changeNationCode={setNationCode}
        onSubmit={loginSubmit}
      />
      <FooterAgreement isFooter={false} />
      <View style={styles.button}>
        <FullButton
          type="small"
          disableType="small"
          disabled={!form.isComplete}
          handlePress={loginSubmit}
        >
          注册
        </FullButton>
      </View>
      <Text style={styles.text}>
        已经有账号？
        <Text accessibilityRole="link" onPress={gotoLogin} style={styles.link}>
          登录
        </Text>
      </Text>
    </FormPage>
  );
};

const styles = StyleSheet.create({
  button: { marginTop: 20 },
  text: {
    ...fonts.regular,
    marginTop: 12,
    paddingVertical: 8,
    fontSize: 13,
    color: FONT_LIGHT_BLACK,
  },
  link: { color: ACTION_BLUE },
});
