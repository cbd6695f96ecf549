import { useRef } from 'react';
import type { AuthCodeType } from '@/core/api/login';
import { InputAuthCode } from './InputAuthCode';
import { InputTelephone } from './InputTelephone';
import type { PhoneForm } from './usePhoneForm';

interface Props {
  form: PhoneForm;
  authCodeType?: AuthCodeType;
  phonePlaceholder?: string;
  /** False for a number that is only shown. */
  editable?: boolean;
  onSubmit: () => void;
}

/** A phone number and the SMS code that proves it. */
export const PhoneFields = ({
  form,
  authCodeType,
  phonePlaceholder = '手机号',
  editable,
  onSubmit,
}: Props) => {
  const code = useRef<{ blur(): void; focus(): void }>(null);
  return (
    <>
      <InputTelephone
        defaultValue={form.phoneNumber}
        nationCode={form.nationCode}
        placeholder={phonePlaceholder}
        editable={editable}
        autoFocus={false}
        errorType={form.phoneNumErrorType}
        onChangeText={form.changePhoneNumber}
        changeNationCode={form.changeNationCode}
        next={code}
      />
      <InputAuthCode
        key={form.codeKey}
        ref={code}
        phoneNumber={form.phoneNumber}
        nationCode={form.nationCode}
        authCodeType={authCodeType}
        placeholder="验证码"
        defaultValue={form.authCode}
        errorStr={form.errorStr}
        onChangeText={form.changeAuthCode}
        sendAuthCode={form.sendAuthCode}
        getAuthCodeFailCb={form.getAuthCodeFailCb}
        onSubmitEditing={() => form.isComplete && onSubmit()}
      />
    </>
  );
};
