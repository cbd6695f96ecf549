import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { appConstants } from '@/core/constants';
import { environment } from '@/core/environment';
import { isNoBarcodeUserSelector } from '@/core/state/accountSelectors';
import { stateStore } from '@/core/state/store';
import { getApiEnvironment } from '@/platform/buildConfiguration';
import { hmacSHA1Sign } from '@/platform/requestSigner';
import type { Method } from './transport';

export type QueryParams = Record<string, unknown>;

/** An address without scheme and host; a relative one stays as it is. */
const withoutHost = (url: string) => url.replace(/^[a-z]+:\/\/[^/?#]*/i, '');

export const getPath = (url: string) => withoutHost(url).replace(/[?#].*/s, '');

const sampleReportPaths = appConstants.sampleReportRequestList.map((pattern) =>
  typeof pattern === 'string' ? new RegExp(`^${pattern.replaceAll('*', '.*')}$`) : pattern,
);

/** Whether a guest may read this address of the example report. */
export const isSampleReportRequest = (url: string) => {
  const path = getPath(url);
  return sampleReportPaths.some((pattern) => pattern.test(path));
};

export const getToken = (url: string, explicitToken: string | undefined, method: Method) => {
  if (explicitToken) return explicitToken;
  const state = stateStore.getState();
  const readsSampleReport =
    method === 'GET' &&
    (state.user.isGuest || isNoBarcodeUserSelector(state)) &&
    isSampleReportRequest(url);
  return readsSampleReport ? appConstants.exampleToken : state.user.token;
};

/** The parameters that have a value, each as the text that is both signed and sent. */
const toPairs = (params: QueryParams) =>
  Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => [key, String(value)]);

export const addQuery = (url: string, params: QueryParams) => {
  const query = toPairs(params)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&');
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
};

const drawKeyVersion = () => {
  const isOnline =
    environment.isRelease || (environment.apiName ?? getApiEnvironment()) === 'online';
  return `v${1 + Math.floor(Math.random() * (isOnline ? 3 : 5))}`;
};

interface SignedRequest {
  method: Method;
  url: string;
  params?: QueryParams;
  /** The body, exactly as it is sent. */
  data?: string;
}

/** The query parameters together with the signature of the whole request. */
export const getSignatureString = async ({ method, url, params, data }: SignedRequest) => {
  const signed = {
    ...params,
    sign_v: drawKeyVersion(),
    sign_ts: Math.floor(Date.now() / 1000),
  };
  const pairs = toPairs(signed)
    .map((pair) => pair.join('='))
    .sort();
  // The service takes the path only as far as a ".com" in it.
  const [path] = withoutHost(url).split('.com');
  const digest = data === undefined ? '' : bytesToHex(md5(utf8ToBytes(data)));
  const text = method + path + pairs.join('') + digest;
  return { ...signed, sign: await hmacSHA1Sign(text, signed.sign_v) };
};
