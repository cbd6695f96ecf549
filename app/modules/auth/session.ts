import { Keyboard } from 'react-native';
import { deleteOneCompareItem } from '@/core/api/compareActions';
import { changeAgreement } from '@/core/api/content';
import { getUserABTest, postUserABTest } from '@/core/api/experiments';
import {
  getLoginInfo,
  type LoginResult,
  loginByPassword,
  type NationCode,
  type PasswordLogin,
  postMergeAnonymousUser,
} from '@/core/api/login';
import { changeIsGuest, logout, setPurchaseAfterLoginUrl } from '@/core/api/loginActions';
import { postHandleLog, postOpenLog } from '@/core/api/logs';
import { fetchMessagesUnreadCount } from '@/core/api/messageActions';
import {
  fetchDetectionPersonList,
  fetchSampleSctList,
  removePersonAuth,
  resetReport,
} from '@/core/api/personActions';
import { fetchUserInfo, fetchUserOrderStatus, saveUserInfo } from '@/core/api/profileActions';
import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { appEvents, eventType } from '@/core/appEvents';
import { appConstants } from '@/core/constants';
import { klapp, type RouteRecord } from '@/core/klapp';
import { alertService } from '@/core/overlays/alertService';
import { modalLoading } from '@/core/overlays/modalLoading';
import { closeSessionOverlays } from '@/core/overlays/overlays';
import { showFailure } from '@/core/overlays/showFailure';
import { takeTurn } from '@/core/overlays/takeTurn';
import { toastService } from '@/core/overlays/toastService';
import { hasNotice } from '@/core/requests/apiError';
import { keepTrying } from '@/core/requests/keepTrying';
import { resultCodes } from '@/core/resultCodes';
import { registerSession } from '@/core/session';
import { isNoBarcodeUserSelector, ownPhoneSelector } from '@/core/state/accountSelectors';
import { CLEAR_STORE } from '@/core/state/actionTypes';
import { getPersonInfoSelector } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import type { UserState } from '@/core/state/types';
import { forgetAllWork } from '@/core/state/userWork';
import { appStorage } from '@/core/storage';
import { sctStore } from '@/core/stores/SctStore';
import type { ApiError, ApiReply } from '@/core/types';
import { getMD5EncryptionString, sleep } from '@/core/utils';
import { closePersonScreens } from '@/navigation/closePersonScreens';
import { dlParse } from '@/navigation/deepLinks';
import { navigator } from '@/navigation/navigator';
import { offerPersonsAgain, patience } from '@/navigation/startUp/appCore';
import { tracker, trackTopics } from '@/navigation/tracker';
import { device, getDeviceId, getModel } from '@/platform/device';
import { areNotificationsAllowed } from '@/platform/notificationPermission';
import { resumeBinding, setBindingAside } from './interruptedBinding';

/** Screens to open above the home page, in this order. */
type RouteSteps = Pick<RouteRecord, 'routeName' | 'params'>[];

const { dispatch } = stateStore;
const getUser = () => stateStore.getState().user;
const ignoreFailure = () => {};

const loginErrorHint = (message: string) => {
  modalLoading.hide();
  toastService.show({ type: 'error', message });
};

// The way home after a login

export const gotoNewUserStack = (steps: RouteSteps = []) => {
  navigator.navigate('newUserStack');
  // Who was there already leaves the screens of the login behind.
  navigator.popToTop();
  for (const { routeName, params } of steps) navigator.push(routeName, params);
};

const gotoHome = (steps: RouteSteps, previousUser: UserState) => {
  const interrupted = resumeBinding();
  const { barcode } = sctStore.bindingSctData;
  const { purchaseAfterLoginUrl } = getUser();
  dispatch(setPurchaseAfterLoginUrl(''));
  let target = steps;
  if (purchaseAfterLoginUrl) {
    target = [{ routeName: 'buy/banner-webview', params: { webUri: purchaseAfterLoginUrl } }];
  }
  if (barcode) target = interrupted ?? [{ routeName: 'sct/barcode', params: { barcode } }];
  if (sctStore.shareTicket) target = [{ routeName: 'scan/home' }];

  // A link can open the login over another session, whose screens still hold results and its token.
  if (previousUser.token && !previousUser.isGuest) navigator.navigate('authStack');
  if (isNoBarcodeUserSelector(stateStore.getState())) gotoNewUserStack(target);
  else navigator.loginSuccessResetToHomePage(target);
};

const mergeAccount = (steps: RouteSteps, previousUser: UserState) => {
  const { anonymousUserCanMerge, fromToken = '' } = getUser();
  if (!anonymousUserCanMerge) {
    gotoHome(steps, previousUser);
    return;
  }
  const goOn = () => {
    gotoHome(steps, previousUser);
    serviceAgreementAlter();
  };
  const merge = async () => {
    modalLoading.show();
    try {
      await postMergeAnonymousUser(fromToken);
      modalLoading.hide();
    } catch (error) {
      modalLoading.hide();
      showFailure(error, '合并失败，请稍后重试', 'warn');
    }
    goOn();
  };
  alertService.alert('合并提醒', '是否将您之前未登录时领取的优惠券或订单合并到此账号中？', [
    { text: '不合并', onPress: goOn },
    { text: '合并', onPress: merge },
  ]);
};

/**
 * Every way of logging in ends here. The caller has shown the loading overlay; it goes once the
 * account's persons are known.
 */
export const successCb = async (
  result: LoginResult | undefined,
  _account: string | undefined,
  nationCode: NationCode | undefined,
  steps: RouteSteps = [],
): Promise<void> => {
  if (!result?.token) {
    loginErrorHint('登录失败，请稍后重试');
    return;
  }
  Keyboard.dismiss();
  const previousUser = getUser();
  const { token, fromToken, anonymousUserCanMerge, userId } = result;
  tracker(trackTopics.LOGIN_SUCCESS, {
    account_id: previousUser.userId,
    params: { loginUserId: userId },
  });

  // A guest logs in to go on; what another account has begun is nobody else's.
  const isSameUser = previousUser.isGuest || previousUser.userId === userId;
  if (!isSameUser) appEvents.emit(eventType.CLEAR_STORE);
  dispatch({ type: CLEAR_STORE });
  if (isSameUser) dispatch(setPurchaseAfterLoginUrl(previousUser.purchaseAfterLoginUrl));
  if (sctStore.bindingSctData.barcode) {
    dispatch(setCheckProgressInfo(previousUser.checkProgressInfo));
  }
  // While `isGuest` is still set: a new token of a logged-in user asks about the agreement.
  dispatch(saveUserInfo({ token, userId, fromToken, anonymousUserCanMerge, nationCode }));
  dispatch(changeIsGuest(false));

  dispatch(fetchMessagesUnreadCount())?.catch(ignoreFailure);
  dispatch(fetchUserInfo()).catch(ignoreFailure);

  const goOn = async () => {
    modalLoading.show();
    try {
      await dispatch(fetchDetectionPersonList({ initial: true }));
    } catch (errorCode) {
      modalLoading.hide();
      offerPersonsAgain(errorCode, goOn);
      return;
    }
    modalLoading.hide();
    if (getUser().token !== token) return;
    logOpenNotify();
    mergeAccount(steps, previousUser);
    dispatch(fetchUserOrderStatus()).catch(ignoreFailure);
  };
  await goOn();
};

interface UserLogin extends Omit<PasswordLogin, 'appPush'> {
  /** Answers a wrong password in place of the notice. */
  failCb?: (error: ApiError) => void;
}

/** Logs in with a password that the caller has encoded. */
export const userLogin = async ({ failCb, ...login }: UserLogin): Promise<void> => {
  modalLoading.show();
  let reply: ApiReply<LoginResult>;
  try {
    const deviceVersion = await getModel();
    const deviceId = await getDeviceId();
    const deviceOs = `${device.os} ${device.systemVersion}`;
    reply = await loginByPassword({ ...login, appPush: { deviceId, deviceOs, deviceVersion } });
  } catch (failure) {
    const error = failure as ApiError;
    modalLoading.hide();
    if (error.errorCode === resultCodes.PASSWORD_ERROR) {
      if (failCb) failCb(error);
      else loginErrorHint('用户名或密码错误');
    } else if (klapp.connectivity === 'none') {
      loginErrorHint('当前网络不可用，请检查您的网络设置');
    } else if (!hasNotice(error)) {
      loginErrorHint(error.errorMsg || '服务器繁忙！');
    }
    return;
  }
  await successCb(reply.data, login.username, login.nationCode);
};

// Guest mode and the end of a session

/** What was looked for or opened last: items of the report with their results, illnesses, a notification. */
const traces = [
  'recentlySearchedReport',
  'recentlySearchedFamilyCompare',
  'communitySearchHot',
  'onlineQASearchHot',
  'codepushAfterPushMessageJump',
];

appEvents.on(eventType.CLEAR_STORE, () => {
  import('@/platform/files').then((files) => files.forgetDocuments()).catch(ignoreFailure);
  for (const key of traces) appStorage.remove({ key }).catch(ignoreFailure);
});

/** Neither the next user nor whoever looks at the login guide may find anything of this one. */
const clearSession = () => {
  dispatch({ type: CLEAR_STORE });
  appEvents.emit(eventType.CLEAR_STORE);
  closeSessionOverlays();
};

/** Logs in as this device. Never rejects: a failure is the result. */
export const getAnonymousUserInfo = async (): Promise<
  Partial<ApiReply<LoginResult> & ApiError>
> => {
  try {
    const deviceId = await getDeviceId();
    const checkCode = getMD5EncryptionString(deviceId, appConstants.anonymousUserKey);
    return await getLoginInfo(deviceId, checkCode);
  } catch (error) {
    return error as ApiError;
  }
};

/** Gives a guest the account of this device. */
export const becomeAnonymous = async () => {
  const reply = await getAnonymousUserInfo();
  // On a slow network the user may have logged in meanwhile.
  if (!getUser().isGuest) return;
  if (!reply.data) throw reply;
  const { data } = reply;
  const { token, userId } = data;
  dispatch(saveUserInfo({ token, userId, phoneNumber: '' }));
  dispatch(fetchSampleSctList());
  dispatch(fetchUserOrderStatus()).catch(ignoreFailure);
  logOpenNotify();
};

export const gotoGuestMode = async (): Promise<void> => {
  dispatch(changeIsGuest(true));
  modalLoading.show();
  // Nobody needs the anonymous account in order to log in: the guide doesn't wait for it for long.
  const joining = becomeAnonymous().catch(() => void keepTrying(becomeAnonymous));
  await Promise.race([joining, sleep(patience)]);
  if (!getUser().isGuest) return;
  modalLoading.hide();
  navigator.navigate('authStack');
};

/** The user stays logged in when the service doesn't end the session. */
export const userLogout = async (): Promise<void> => {
  modalLoading.show();
  try {
    await dispatch(logout(await getDeviceId()));
  } catch (error) {
    modalLoading.hide();
    // Without a token the session has turned out to be over, and the login guide shows.
    if (getUser().token) showFailure(error, '退出失败，请稍后重试', 'warn');
    return;
  }
  clearSession();
  forgetAllWork();
  await gotoGuestMode();
};

/** The session is no longer valid. */
export const gotoLogin = () => {
  // Somebody may be typing into the login form already.
  if (!getUser().token && navigator._inAuthStack()) return;
  setBindingAside();
  clearSession();
  navigator.resetToLoginGuide();
};

/** The owner of a shared person has withdrawn the share. */
export const alertCancelAuth = (barcode: string) => {
  const person = getPersonInfoSelector({ barcode });
  if (getUser().isGuest || !person.id) return;
  const name = person.basic?.name ?? '示例报告';
  toastService.show({
    type: 'warn',
    message: `你被取消授权查看「${name}」的检测结果`,
    time: 3000,
  });
  // First: a list must not load the next person's results while it goes.
  closePersonScreens(person, person.id === getUser().currentPersonId);
  dispatch(removePersonAuth({ barcode }));
  dispatch(resetReport());
  for (const detection of person.detections ?? []) {
    dispatch(deleteOneCompareItem(detection.barcode));
  }
  if (getUser().detectionPersons.count !== 0) return;
  // Below a form that stays, the tabs have examples to show.
  const isFormOpen = navigator.getCurrentRouteStack().length > 1;
  if (isFormOpen) dispatch(fetchSampleSctList());
  else gotoNewUserStack();
};

// What needs an account

/** True for whoever has logged in; a guest is led to the login. */
export const checkLogin = (): boolean => {
  const { isGuest } = getUser();
  if (isGuest) navigator.push('auth/guide', { fromGuest: true });
  return !isGuest;
};

const hasPhone = () => !!ownPhoneSelector(stateStore.getState());

/**
 * True when the account has a number; otherwise its binding opens. The service is asked first: the
 * check at the login may have failed, and another number would take the place of the one that is there.
 */
export const ensurePhone = async (
  binding: object,
  ask = (bind: () => void) => bind(),
): Promise<boolean> => {
  try {
    if (!hasPhone()) await modalLoading.during(() => dispatch(fetchUserInfo()));
  } catch (error) {
    showFailure(error, '加载失败，请稍后重试');
    return false;
  }
  if (!hasPhone()) ask(() => navigator.push('auth/login-apple', binding));
  return hasPhone();
};

/** True when the user may go on; otherwise the way to what is missing opens. */
export const authStateCheck = (callbackUrl?: string): boolean => {
  if (callbackUrl) dispatch(setPurchaseAfterLoginUrl(callbackUrl));
  if (!checkLogin()) return false;
  if (hasPhone()) return true;
  void ensurePhone({ isAppleLogin: true }, (bind) =>
    alertService.alert('', '绑定手机号后继续操作', [
      { text: '取消', isCancel: true },
      { text: '去绑定', onPress: bind },
    ]),
  );
  return false;
};

export const newUserGoBuyPage = (url: string) => {
  const { isGuest } = getUser();
  if (isGuest) dispatch(setPurchaseAfterLoginUrl(url));
  dlParse(url, { isGuest });
};

// Small services of the account

/** Asks for consent when the sample agreement has changed since the user agreed to it. */
export const serviceAgreementAlter = async (): Promise<void> => {
  const inTurn = takeTurn('agreement', 'account');
  try {
    const { data } = await changeAgreement('service_protocol_new');
    if (!data.needAgree) return;
    const { ModalTip } = await import('./ModalTip');
    const handlePress = () => postHandleLog({ type: data.protocolVersion }).catch(ignoreFailure);
    inTurn(() => ModalTip.show({ handlePress }));
  } catch (error) {
    const { errorMsg } = error as ApiError;
    if (errorMsg) toastService.show({ type: 'warn', message: errorMsg });
  }
};

export const logOpenNotify = async (): Promise<void> => {
  try {
    const deviceId = await getDeviceId();
    const isOpenNotify = device.os === 'ios' ? await areNotificationsAllowed() : undefined;
    await postOpenLog({ isOpenNotify, deviceId });
  } catch {}
};

/** Never rejects: without an answer the user belongs to the default group. */
export const getABTestGroup = async (sceneType: string): Promise<{ groupCode: string }> => {
  const scene = Object.values(appConstants.abTestInfo).find(({ id }) => id === sceneType);
  const defaultGroup = scene?.defaultGroup ?? 'A';
  try {
    const { data } = await getUserABTest({ sceneType });
    return { groupCode: data.canAccessTest ? data.groupCode : defaultGroup };
  } catch {
    postUserABTest({ sceneType, groupMarkId: getUser().userId }).catch(ignoreFailure);
    return { groupCode: defaultGroup };
  }
};

export const isGrayUser = (ruleKey: string): boolean =>
  stateStore.getState().grayPublish[ruleKey]?.match ?? false;

registerSession({
  gotoLogin,
  gotoGuestMode,
  getAnonymousUserInfo,
  userLogout,
  alertCancelAuth,
  serviceAgreementAlter,
  logOpenNotify,
});
