import {
  type AppleAuthenticationCredential,
  AppleAuthenticationScope,
  signInAsync,
} from 'expo-apple-authentication';
import { device } from './device';

export type AppleIdentity = Pick<
  AppleAuthenticationCredential,
  'user' | 'identityToken' | 'authorizationCode'
> &
  Partial<Pick<AppleAuthenticationCredential, 'email' | 'fullName'>>;

export const isAppleSignInOffered =
  device.os === 'ios' && Number.parseInt(device.systemVersion, 10) >= 13;

/** Rejects with an `errorMsg` for the user. */
export const signInWithApple = async (): Promise<AppleIdentity> => {
  try {
    const { FULL_NAME, EMAIL } = AppleAuthenticationScope;
    const identity = await signInAsync({ requestedScopes: [FULL_NAME, EMAIL] });
    const { user, identityToken, authorizationCode, email, fullName } = identity;
    return { user, identityToken, authorizationCode, email, fullName };
  } catch (error) {
    const isCancelled = (error as { code?: string }).code === 'ERR_REQUEST_CANCELED';
    throw { errorMsg: isCancelled ? '已取消授权' : '无法通过 Apple 登录，请稍后重试' };
  }
};
