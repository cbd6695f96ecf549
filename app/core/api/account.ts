import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { inSession } from '@/core/requests/inSession';
import { latest } from '@/core/requests/latest';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { resultCodes } from '@/core/resultCodes';
import type { CheckProgressInfo } from '@/core/sampleTypes';
import {
  CHANGE_CURRENT_PERSON,
  CHANGE_ISGUEST,
  CHANGE_USERID,
  CLEAR_STORE,
  FETCH_BALANCE,
  FETCH_USER_INFO,
  FETCH_USER_ORDER_STATUS,
  PURCHASE_AFTER_LOGIN_URL,
  RESET_REPORT_STORE,
  SAVE_USER_INFO,
  UPDATE_CHECK_PROGRESS_INFO,
  UPDATE_USER_NAME_AVATAR_STATUS,
} from '@/core/state/actionTypes';
import { getPersonInfoSelector } from '@/core/state/selectors';
import type { AppThunk, UserState } from '@/core/state/types';
import type { ApiError, ApiReply, DetectionPerson } from '@/core/types';
import * as requests from './accountRequests';
import {
  type AuthCodeType,
  authCodeTypes,
  getUserInfo,
  type LoginResult,
  type NationCode,
} from './accountRequests';
import { fetchDetectionPersonResearchSamples } from './persons';

// Requests of the sign-in screens, with one callback an outcome

/** A code that the service declines to send fails without a value. */
type FailCb = (error?: ApiError) => void;

const requireFailCb = (failCb: unknown) => {
  if (!failCb) throw new Error('failCb不能为空');
};

/** A reply without its data is a failure, so that one of the callbacks always runs. */
const requireData = <Data>(reply: ApiReply<Data>) => {
  if (!reply.data) throw { errorCode: resultCodes.SERVERS_UNKNOWN_ERROR };
  return reply;
};

const requireType = (type: AuthCodeType) => {
  if (!authCodeTypes.includes(type)) throw new Error('type类型不正确，请传入正确的type类型');
};

export const checkRegister = (
  phoneNumber: string,
  nationCode: NationCode,
  authCode: string,
  successCb: (isRegistered: boolean) => void,
  failCb: FailCb,
  type?: AuthCodeType,
) => {
  requireFailCb(failCb);
  requests
    .checkRegister(phoneNumber, nationCode, authCode, type)
    .then(requireData)
    .then(({ data }) => successCb(data.result), failCb);
};

/** Resolves with true when the code is wrong. */
export const checkAuthCode = (
  phoneNumber: string,
  authCode: string,
  nationCode: NationCode,
  type: AuthCodeType,
  notPassedCb: () => void,
  successCb: (authCode: string) => void,
  failCb: FailCb,
): Promise<boolean | undefined> => {
  requireFailCb(failCb);
  requireType(type);
  return requests
    .getToVerifyCode(phoneNumber, authCode, nationCode, type)
    .then(requireData)
    .then(
      ({ data }) => {
        if (data.result) successCb(authCode);
        else notPassedCb();
        return !data.result;
      },
      (error) => {
        failCb(error);
        return undefined;
      },
    );
};

export const getIdentifyMessage = (
  phoneNumber: string,
  type: AuthCodeType,
  nationCode: NationCode,
  successCb: () => void,
  failCb: FailCb,
  neCaptcha?: string,
) => {
  requireFailCb(failCb);
  requireType(type);
  requests
    .getIdentifyMessage(phoneNumber, type, nationCode, neCaptcha)
    .then(requireData)
    .then(({ data }) => (data.result ? successCb() : failCb()), failCb);
};

/** Resolves with true when the phone has no account. */
export const loginByIdentify = (
  phone: string,
  authCode: string,
  nationCode: NationCode,
  notRegisteredCb: (resultList: any) => void,
  successCb: (result: LoginResult, phone: string, nationCode: NationCode) => void,
  failCb: FailCb,
): Promise<boolean | undefined> => {
  requireFailCb(failCb);
  return requests
    .loginByIdentify(phone, authCode, nationCode)
    .then(requireData)
    .then(
      ({ data }) => {
        if (data.loginState) successCb(data, phone, nationCode);
        else notRegisteredCb(data.resultList);
        return !data.loginState;
      },
      (error) => {
        failCb(error);
        return undefined;
      },
    );
};

export const resetPassword = (
  phoneNumber: string,
  nationCode: NationCode,
  password: string,
  authCode: string,
  successCb: () => void,
  failCb: FailCb,
) => {
  requireFailCb(failCb);
  requests
    .resetPassword(phoneNumber, nationCode, password, authCode)
    .then(requireData)
    .then(
      ({ data, message }) =>
        data.result ? successCb() : alertService.alert(message || '修改密码失败'),
      failCb,
    );
};

export const signIn = (
  phoneNumber: string,
  nationCode: NationCode,
  password: string,
  authCode: string,
  deviceId: string,
  successCb: (result: LoginResult) => void,
  failCb: FailCb,
) => {
  requireFailCb(failCb);
  requests
    .signIn(phoneNumber, nationCode, password, authCode, true, deviceId)
    .then(requireData)
    .then(({ data }) => successCb(data), failCb);
};

// Actions

export const changeIsGuest = (isGuest: boolean) => ({ type: CHANGE_ISGUEST, isGuest });

export const changeUserId = (id: string) => ({ type: CHANGE_USERID, id });

export const saveUserInfo = (userInfo: Partial<UserState>) => ({ type: SAVE_USER_INFO, userInfo });

export const resetReport = () => ({ type: RESET_REPORT_STORE });

export const updateUserNameAndAvatarStatus = (status: any) => ({
  type: UPDATE_USER_NAME_AVATAR_STATUS,
  status,
});

export const setCheckProgressInfo = (checkProgressInfo: CheckProgressInfo) => ({
  type: UPDATE_CHECK_PROGRESS_INFO,
  checkProgressInfo,
});

/** Remembers the purchase page to open after the login. */
export const setPurchaseAfterLoginUrl = (purchaseAfterLoginUrl: string) => ({
  type: PURCHASE_AFTER_LOGIN_URL,
  purchaseAfterLoginUrl,
});

// Thunks

interface PersonChoice {
  personId?: string;
  barcode?: string;
  person?: Partial<DetectionPerson>;
}

/** Makes a person current, with that person's default barcode. */
export const changeCurrentPerson =
  ({ personId, barcode, person }: PersonChoice): AppThunk =>
  (dispatch, getState) => {
    const isGiven = person && Object.keys(person).length > 0;
    const currentPerson = isGiven
      ? person
      : getPersonInfoSelector({ personId, barcode }, getState());
    dispatch(fetchDetectionPersonResearchSamples(currentPerson.id));
    dispatch({
      type: CHANGE_CURRENT_PERSON,
      currentBarcode: currentPerson.defaultBarcode ?? '',
      currentPersonId: currentPerson.id ?? '',
      currentPerson: currentPerson as DetectionPerson,
    });
  };

const newestLookup = latest();

/**
 * Looks a barcode up before it is bound. Always resolves, with the reply or with the failure; only
 * the newest lookup writes to the store.
 */
export const fetchBarcodeProductsInfo =
  (
    barcode: string,
    config_key = 'DETECTION_PRODUCT_CONFIG_NEW',
    version: number = appConstants.apiVersion,
  ): AppThunk<Promise<ApiReply<CheckProgressInfo> | ApiError>> =>
  async (dispatch) => {
    dispatch(setCheckProgressInfo({}));
    const lookup = mainHttpClient
      .get<CheckProgressInfo>('/v1/sct_as/detections/_single_filter_by_barcode', {
        params: { barcode, config_key, version },
      })
      .catch((error: ApiError) => error);
    const outcome = await newestLookup(() => lookup);
    if (outcome) dispatch(setCheckProgressInfo(('data' in outcome && outcome.data) || {}));
    return lookup;
  };

export const fetchUserInfo = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await inSession(getUserInfo);
  if (reply) dispatch({ type: FETCH_USER_INFO, info: reply.data });
};

export const fetchUserOrderStatus = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await inSession(() => mainHttpClient.get('/v1/order/check/users'));
  if (reply) dispatch({ type: FETCH_USER_ORDER_STATUS, statusCode: reply.data.result });
};

export const fetchBalance = (): AppThunk<Promise<void>> => async (dispatch) => {
  const reply = await inSession(() => mainHttpClient.get('/v1/balance/balance_and_limit'));
  if (reply) dispatch({ type: FETCH_BALANCE, number: Number(reply.data.currentBalanceAmount) });
};

/** Clears the state once the service has ended the session; a failure clears nothing. */
export const logout =
  (device_id: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await mainHttpClient.delete('/api/gateway/logout', { params: { device_id } });
    dispatch({ type: CLEAR_STORE });
  };
