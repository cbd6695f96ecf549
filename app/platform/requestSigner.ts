import { developmentSign } from './developmentSigner';
import { nativeModule } from './nativeModule';

interface SecurityModule {
  hmacSHA1Sign(text: string, keyVersion: string, callback: (sign: string) => void): void;
}

const security = nativeModule<SecurityModule>('Security');

export const hmacSHA1Sign = (text: string, keyVersion: string): Promise<string> =>
  security
    ? new Promise((resolve) => security.hmacSHA1Sign(text, keyVersion, resolve))
    : developmentSign(text, keyVersion);
