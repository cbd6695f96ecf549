import { hmac } from '@noble/hashes/hmac.js';
import { sha1 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { buildConfigure } from './buildConfiguration';
import { unavailable } from './nativeModule';

/** Signs for the sample gateway. The service's own keys never reach the app's scripts. */
export const developmentSign = async (text: string, keyVersion: string): Promise<string> => {
  if (buildConfigure.isRelease) throw unavailable('Request signing');
  const key = process.env.EXPO_PUBLIC_KELPA_SIGN_KEY || 'dev-signing-key';
  return bytesToHex(hmac(sha1, utf8ToBytes(key + keyVersion), utf8ToBytes(text)));
};
