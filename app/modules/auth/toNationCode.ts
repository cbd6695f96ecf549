import type { NationCode } from '@/core/api/accountRequests';
import { appConstants } from '@/core/constants';

/** A dialling code as links and older records bring it. */
export const toNationCode = (code?: NationCode) =>
  Number.parseInt(String(code), 10) || appConstants.chinaNationCode.code;
