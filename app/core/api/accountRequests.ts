import { appConstants } from '@/core/constants';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { path } from '@/core/requests/path';

/** The purposes for which the service sends a code by SMS. */
export const authCodeTypes = [
  'register',
  'retrieveOrder',
  'resetPassword',
  'modifyPassword',
  'mobileLogin',
  'resetPhone',
  'wxLogin',
] as const;

export type AuthCodeType = (typeof authCodeTypes)[number];

export type NationCode = string | number;

/** What every sign-in and sign-up gives. */
export interface LoginResult {
  token: string;
  /** The token of the anonymous account that may be merged. */
  fromToken?: string;
  anonymousUserCanMerge?: boolean;
  userId: string;
}

export interface AreaNode {
  code: string;
  [field: string]: any;
}

export interface UserAddress {
  id?: string;
  name: string;
  phone: string;
  /** Province first. */
  addresses: AreaNode[];
  detail: string;
  defaultAddress?: boolean;
}

export interface AccountInfo {
  userName?: string;
  avatarUrl?: string;
  auditingUserName?: string;
  auditingAvatarUrl?: string;
  sex?: number;
  [field: string]: any;
}

interface Outcome {
  result: boolean;
}

interface PhoneProof {
  phoneNumber: string;
  nationCode: NationCode;
  authCode: string;
}

export interface ThirdPlatformPhone extends PhoneProof {
  identify?: string;
  deviceId: string;
  authPlatform: string;
  agreedUserAgreement: true;
  name?: string;
  avatar?: string;
  [field: string]: any;
}

export interface ThirdPlatformLogin {
  needPhone: boolean;
  loginRes: LoginResult;
  phoneNumber?: string;
  nationCode?: NationCode;
  avatar?: string;
  name?: string;
  identify?: string;
}

export interface PasswordLogin {
  username: string;
  password: string;
  nationCode: NationCode;
  token: string;
  neCaptcha: string;
  appPush: { deviceId: string; deviceOs: string; deviceVersion: string };
}

export interface SignUp extends PhoneProof {
  deviceId: string;
  agreedUserAgreement: boolean;
  name: string;
  avatar: string;
}

// Sign-in and sign-up

export const authPhoneByThirdPlatform = (body: ThirdPlatformPhone) =>
  mainHttpClient.post<LoginResult>('/api/passport/sign_up/auth_phone', body);

export const checkRegister = (
  phone_number: string,
  nation_code: NationCode,
  auth_code: string,
  type: AuthCodeType = 'mobileLogin',
) =>
  mainHttpClient.get<Outcome>('/api/gateway/sign_up/is_registered', {
    params: { type, phone_number, nation_code, auth_code },
  });

export const checkWxBind = (body: PhoneProof) =>
  mainHttpClient.post<Outcome>(
    '/api/passport/sign_up/wx/bound_check/_filter_by_phone_and_nation_code',
    body,
  );

export const getIdentifyMessage = (
  phoneNumber: string,
  type: AuthCodeType,
  nationCode: NationCode,
  neCaptcha?: string,
) =>
  mainHttpClient.post<Outcome>('/v2/common/sms/auth_code', {
    phoneNumber,
    type,
    nationCode,
    neCaptcha,
  });

/** Gives the anonymous account of a device. */
export const getLoginInfo = (client_id: string, check_code: string) =>
  mainHttpClient.post<LoginResult>('/api/gateway/login-by-client', undefined, {
    params: { client_id, check_code },
  });

export const getToVerifyCode = (
  phone_number: string,
  auth_code: string,
  nation_code: NationCode,
  type: AuthCodeType,
) =>
  mainHttpClient.get<Outcome>('/v1/common/sms/check-auth-code', {
    params: { phone_number, auth_code, nation_code, type },
  });

export const loginByIdentify = (phone: string, auth_code: string, nation_code: NationCode) =>
  mainHttpClient.post<LoginResult & { loginState: boolean; resultList?: any }>(
    '/api/gateway/login-by-phone',
    undefined,
    { params: { phone, auth_code, nation_code } },
  );

export const loginByPassword = ({
  username,
  password,
  nationCode,
  token,
  neCaptcha,
  appPush,
}: PasswordLogin) =>
  mainHttpClient.post<LoginResult>('/v1/passport/sign_in/_by_pwd', {
    username,
    password,
    nationCode,
    token,
    neCaptcha,
    appPush,
  });

export const postMergeAnonymousUser = (mergeToken: string) =>
  mainHttpClient.post('/api/gateway/merge-anonymous-user', undefined, { params: { mergeToken } });

export const postSignUp = (body: SignUp) =>
  mainHttpClient.post<LoginResult>('/api/gateway/sign_up/app', body);

export const resetPassword = (
  phoneNumber: string,
  nationCode: NationCode,
  password: string,
  authCode: string,
) =>
  mainHttpClient.post<Outcome>('/api/gateway/reset-password', {
    phoneNumber,
    nationCode,
    password,
    authCode,
  });

export const resetPhone = (body: PhoneProof) =>
  mainHttpClient.post<Outcome>('/v2/reset-phone', body);

export const signIn = (
  phoneNumber: string,
  nationCode: NationCode,
  password: string,
  authCode: string,
  agreedUserAgreement: boolean,
  deviceId: string,
) =>
  mainHttpClient.post<LoginResult>('/api/gateway/sign-in', {
    phoneNumber,
    nationCode,
    password,
    authCode,
    agreedUserAgreement,
    deviceId,
  });

export const signUpByThirdPlatform = (body: {
  authPlatform: string;
  alias: string;
  [field: string]: any;
}) => mainHttpClient.post<ThirdPlatformLogin>('/api/passport/sign_up/auth_code', body);

// Profile

export const getUserInfo = () => mainHttpClient.get<AccountInfo>('/v1/user/users/me/check');

export const getUserNameChecker = (name: string) =>
  mainHttpClient.get<{ succeeded: boolean; errors: string[] }>(
    '/v1/user/users/utils/user_name_checker',
    { params: { name } },
  );

export const putUpdateNameAvatar = ({ name, avatar }: { name?: string; avatar?: string }) =>
  mainHttpClient.put('/v1/user/users/me/name_and_avatar', { name, avatar });

/** Asks whether name, identity number and face belong together. */
export const verifyIdentityWithToken = (name: string, cardNo: string, token: string) =>
  mainHttpClient.put<Outcome>(
    '/v1/common/ne_live_audit',
    { token, name, cardNo },
    { isPrivate: true },
  );

// Address book

export const getUserAddresses = () =>
  mainHttpClient.get<{ list: UserAddress[] }>('/v1/order/delivery_address');

export const createUserAddress = (address: UserAddress) =>
  mainHttpClient.post('/v1/order/delivery_address', address);

export const updateUserAddress = async (id: string, address: UserAddress) =>
  mainHttpClient.put(path`/v1/order/delivery_address/${id}`, address);

export const deleteUserAddress = async (id: string) =>
  mainHttpClient.delete(path`/v1/order/delivery_address/${id}`);

// Popups, consents and switches

export const getPopupDetail = (barcode: string) =>
  mainHttpClient.get<{ show: boolean; [field: string]: any }>(
    '/v3/report/popup_views/_single_filter_by_barcode',
    { params: { barcode } },
  );

export const putPopupReadLog = async (id: string, barcode: string) =>
  mainHttpClient.put(path`/v3/report/popup_views/${id}/view_date`, undefined, {
    params: { barcode },
  });

export const postAgreement = (
  agree: boolean,
  barcode: string,
  version: number = appConstants.questionnaireAgreementVersion,
) =>
  mainHttpClient.post('/v3/questionnaire/agreement', { agree, version }, { params: { barcode } });

export const postChannelInfo = (info: Record<string, unknown>) =>
  mainHttpClient.post('/v1/common/commit-channel-info/app', info);

export const postGrayPublishInfo = (ruleIds: string[]) =>
  mainHttpClient.post<Record<string, { match?: boolean } | null>>('/v1/gray/matches', { ruleIds });
