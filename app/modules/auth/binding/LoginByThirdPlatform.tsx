import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { appConstants } from '@/core/constants';
import { modalLoading } from '@/core/overlays/modalLoading';
import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { useAgreementSender } from '../widgets/agreement';
import { BrowserBackBar } from '../widgets/BackBar';
import { FormPage } from '../widgets/FormPage';
import { PhoneFields } from '../widgets/PhoneFields';
import { usePhoneForm } from '../widgets/usePhoneForm';
import { useSendOnce } from '../widgets/useSendOnce';
import { bindPhone, type ProvenPhone } from './bindPhone';

/** Without an opener that waits for the number, it belongs to the account that is logged in. */
const bindToAccount = async (phone: ProvenPhone) => {
  const { isGuest, token } = stateStore.getState().user;
  if (isGuest) {
    modalLoading.hide();
    navigator.resetToLoginGuide();
  } else {
    await bindPhone({ ...phone, authPlatform: 'SIMPLE_APPLE', token });
  }
};

interface Props {
  /** Ends the loading overlay when its work is done. */
  callBack?: (phone: ProvenPhone) => void | Promise<void>;
}

export const LoginByThirdPlatform = ({ callBack = bindToAccount }: Props) => {
  const [phoneNumber, setPhoneNumber] = useState('');
  const [nationCode, setNationCode] = useState(appConstants.chinaNationCode.code);
  const form = usePhoneForm(phoneNumber, nationCode);
  // Whoever comes here has agreed before.
  useAgreementSender(true);

  const goOn = useSendOnce(async () => {
    if (!form.checkPhone()) return;
    modalLoading.show();
    await callBack({ phoneNumber, nationCode, authCode: form.authCode });
  });

  return (
    <FormPage title="绑定手机号" header={<BrowserBackBar />}>
      <PhoneFields
        form={form}
        phoneNumber={phoneNumber}
        nationCode={nationCode}
        changePhoneNumber={setPhoneNumber}
        changeNationCode={setNationCode}
        authCodeType="wxLogin"
        onSubmit={goOn}
      />
      <View style={styles.button}>
        <FullButton type="small" disableType="small" disabled={!form.isComplete} handlePress={goOn}>
          下一步
        </FullButton>
      </View>
    </FormPage>
  );
};

const styles = StyleSheet.create({ button: { marginTop: 8 } });
