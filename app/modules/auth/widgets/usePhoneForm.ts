import { useState } from 'react';
import type { NationCode } from '@/core/api/login';
import { toastService } from '@/core/overlays/toastService';
import { textParam } from '@/core/routeParams';
import type { ApiError } from '@/core/types';
import { checkPhoneNumber } from '@/core/utils';
import { failureText } from '../failureText';
import { toNationCode } from '../phoneParams';
import type { PhoneErrorType } from './InputTelephone';

/** The service's code for a number that cannot receive a message. */
const WRONG_NUMBER = 2001;

export const usePhone = (firstNumber = '', firstCode?: NationCode) => {
  const [phoneNumber, changePhoneNumber] = useState(() => textParam(firstNumber) ?? '');
  const [nationCode, changeNationCode] = useState(() => toNationCode(firstCode));
  return { phoneNumber, nationCode, changePhoneNumber, changeNationCode };
};

export type Phone = ReturnType<typeof usePhone>;

/** A form that proves a phone number: the number, the code and what is wrong with them. */
export const usePhoneForm = (phone: Phone) => {
  const { phoneNumber, nationCode } = phone;
  const [authCode, setAuthCode] = useState('');
  const [codes, setCodes] = useState(0);
  const [phoneNumErrorType, setPhoneNumErrorType] = useState<PhoneErrorType>('none');
  const [errorStr, setErrorStr] = useState('');

  const clearErrors = () => {
    setPhoneNumErrorType('none');
    setErrorStr('');
  };
  const checkPhone = () => {
    const isRight = checkPhoneNumber(phoneNumber, nationCode);
    if (!isRight) setPhoneNumErrorType('phoneError');
    return isRight;
  };

  return {
    ...phone,
    authCode,
    phoneNumErrorType,
    errorStr,
    isComplete: !!phoneNumber && !!authCode,
    setPhoneNumErrorType,
    setErrorStr,
    /** Under the code, when the service says what is wrong with it. */
    showFailure: (error: unknown) => {
      const { errorMsg } = error as ApiError;
      if (errorMsg) setErrorStr(errorMsg);
      else toastService.show({ type: 'warn', message: failureText(error) });
    },
    /** False, with the error under the number, when it cannot be right. */
    checkPhone,
    changePhoneNumber: (text: string) => {
      phone.changePhoneNumber(text);
      clearErrors();
    },
    changeAuthCode: (text: string) => {
      setAuthCode(text);
      clearErrors();
    },
    /** Changes when the field for the code begins anew. */
    codeKey: codes,
    /** For a code that has been handed on, and may be used up: the next can be asked for at once. */
    renewCode: () => setCodes((count) => count + 1),
    sendAuthCode: async () => {
      clearErrors();
      if (!checkPhone()) throw new Error('The phone number is wrong');
    },
    getAuthCodeFailCb: (error?: ApiError) =>
      setPhoneNumErrorType(error?.errorCode === WRONG_NUMBER ? 'phoneError' : 'none'),
  };
};

export type PhoneForm = ReturnType<typeof usePhoneForm>;
