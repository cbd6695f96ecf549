import type { NationCode } from '@/core/api/login';
import { appConstants } from '@/core/constants';
import { numberParam, textParam } from '@/core/routeParams';

/** A dialling code as links and older records bring it. */
export const toNationCode = (code?: NationCode) =>
  numberParam(code) || appConstants.chinaNationCode.code;

/** The number that a screen was opened with, and the code that proves it. */
export const phoneParams = (params: {
  phoneNumber?: string;
  nationCode?: NationCode;
  authCode?: string;
}) => ({
  phoneNumber: textParam(params.phoneNumber) ?? '',
  nationCode: toNationCode(params.nationCode),
  authCode: textParam(params.authCode) ?? '',
});
