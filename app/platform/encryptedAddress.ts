import { buildConfigure } from './buildConfiguration';

/** The service may name pictures and files by clear-text addresses, but releases load nothing from them. */
export const toEncryptedAddress = (address: string) =>
  buildConfigure.isRelease ? address.replace(/^http:/i, 'https:') : address;
