import { createHash, createHmac } from 'node:crypto';
import { fail } from './reply';

const signingKey = process.env.EXPO_PUBLIC_KELPA_SIGN_KEY || 'dev-signing-key';

/** Accepts signatures of any age, because phones' clocks can be wrong. */
export const checkSignature = (method: string, url: URL, body: ArrayBuffer) => {
  const query = Object.fromEntries(url.searchParams);
  if (!/^v[1-5]$/.test(query.sign_v) || !/^\d+$/.test(query.sign_ts) || !query.sign) {
    fail(2000, '缺少签名参数');
  }
  const pairs = [...url.searchParams]
    .filter(([name]) => name !== 'sign')
    .map((pair) => pair.join('='))
    .sort();
  const digest = body.byteLength ? createHash('md5').update(Buffer.from(body)).digest('hex') : '';
  // As in the app, the path counts only as far as a ".com" in it.
  const text = `${method}${url.pathname.split('.com')[0]}${pairs.join('')}${digest}`;
  const sign = createHmac('sha1', signingKey + query.sign_v)
    .update(text)
    .digest('hex');
  if (sign !== query.sign) fail(2000, '签名错误');
};
