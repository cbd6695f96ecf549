import { useEffect, useState } from 'react';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { appEvents, eventType } from '@/core/appEvents';
import { appConstants } from '@/core/constants';
import { FormPage } from '../widgets/FormPage';
import { LoginByIdentify } from './LoginByIdentify';
import { LoginByPassword } from './LoginByPassword';

export const Login = (props: { phoneNumber?: string }) => {
  const [phoneNumber, setPhoneNumber] = useState(props.phoneNumber ?? '');
  const [nationCode, setNationCode] = useState(appConstants.chinaNationCode.code);
  const [byCode, setByCode] = useState(true);
  useEffect(() => {
    const subscription = appEvents.on(eventType.updateLoginPhoneNumber, setPhoneNumber);
    return () => subscription.remove();
  }, []);

  const Form = byCode ? LoginByIdentify : LoginByPassword;
  const text = byCode ? '密码登录' : '手机登录';
  return (
    <FormPage
      title={byCode ? '手机登录' : '密码登录'}
      subtitle={byCode ? '未注册手机验证后自动登录' : undefined}
      header={
        <KLNavigationBar
          left={{ type: 'back' }}
          right={{ type: 'textButton', params: { text, onPress: () => setByCode(!byCode) } }}
          isBlur={false}
          hasBottomBorder={false}
        />
      }
    >
      <Form
        phoneNumber={phoneNumber}
        nationCode={nationCode}
        changePhoneNumber={setPhoneNumber}
        changeNationCode={setNationCode}
      />
    </FormPage>
  );
};
