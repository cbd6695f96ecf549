import { useState } from 'react';
import type { NationCode } from '@/core/api/account';
import { toastService } from '@/core/overlays/toastService';
import type { ApiError } from '@/core/types';
import { checkPhoneNumber } from '@/core/utils';
import { failureText } from '../failureText';
import type { PhoneErrorType } from './InputTelephone';

/** The service's code for a number that cannot receive a message. */
const WRONG_NUMBER = 2001;

/** The code and the errors of a form that proves a phone number. The caller keeps the number. */
export const usePhoneForm = (phoneNumber: string, nationCode: NationCode) => {
  const [authCode, setAuthCode] = useState('');
  const [phoneNumErrorType, setPhoneNumErrorType] = useState<PhoneErrorType>('none');
  const [errorStr, setErrorStr] = useState('');

  const clearErrors = () => {
    setPhoneNumErrorType('none');
    setErrorStr('');
  };
  const checkPhone = () => {
    const isRight = checkPhoneNumber(phoneNumber, Number(nationCode));
    if (!isRight) setPhoneNumErrorType('phoneError');
    return isRight;
  };

  return {
    authCode,
    phoneNumErrorType,
    errorStr,
    isComplete: !!phoneNumber && !!authCode,
    setPhoneNumErrorType,
    setErrorStr,
    clearErrors,
    /** Under the code, when the service says what is wrong with it. */
    showFailure: (error: unknown) => {
      const { errorMsg } = error as ApiError;
      if (errorMsg) setErrorStr(errorMsg);
      else toastService.show({ type: 'warn', message: failureText(error) });
    },
    /** False, with the error under the number, when it cannot be right. */
    checkPhone,
    changeAuthCode: (text: string) => {
      setAuthCode(text);
      clearErrors();
    },
    sendAuthCode: async () => {
      clearErrors();
      if (!checkPhone()) throw new Error('The phone number is wrong');
    },
    getAuthCodeFailCb: (error?: ApiError) =>
      setPhoneNumErrorType(error?.errorCode === WRONG_NUMBER ? 'phoneError' : 'none'),
  };
};

export type PhoneForm = ReturnType<typeof usePhoneForm>;
