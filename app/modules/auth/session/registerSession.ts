import { registerSession } from '@/core/session';
import { logOpenNotify, serviceAgreementAlter } from './accountServices';
import { getAnonymousUserInfo, gotoGuestMode } from './guestMode';
import { resumeMerge } from './mergeAccount';
import { alertCancelAuth, gotoLogin, userLogout } from './sessionEnd';

registerSession({
  gotoLogin,
  gotoGuestMode,
  getAnonymousUserInfo,
  userLogout,
  resumeMerge,
  alertCancelAuth,
  serviceAgreementAlter,
  logOpenNotify,
});
