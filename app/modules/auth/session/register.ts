import { registerSession } from '@/core/session';
import { logOpenNotify, serviceAgreementAlter } from './accountServices';
import { getAnonymousUserInfo, gotoGuestMode } from './guestMode';
import { alertCancelAuth, gotoLogin, userLogout } from './sessionEnd';

registerSession({
  gotoLogin,
  gotoGuestMode,
  getAnonymousUserInfo,
  userLogout,
  alertCancelAuth,
  serviceAgreementAlter,
  logOpenNotify,
});
