import { createHash } from 'node:crypto';
import { hmacSHA1Sign } from '../app/platform/requestSigner.web';
import { createGateway } from './server';

interface Sent {
  query?: Record<string, string | number>;
  body?: unknown;
  token?: string;
  headers?: Record<string, string>;
}

/** A phone that talks to a gateway of its own, signing as the app does. */
export const createPhone = () => {
  const gateway = createGateway();
  let token = '';

  const send = async (method: string, path: string, sent: Sent = {}) => {
    const body = sent.body === undefined ? undefined : JSON.stringify(sent.body);
    const sign_ts = Math.floor(Date.now() / 1000);
    const query = Object.entries({ ...sent.query, sign_v: 'v2', sign_ts }).map(String);
    const pairs = query.map((pair) => pair.replace(',', '=')).sort();
    const digest = body ? createHash('md5').update(body).digest('hex') : '';
    const sign = await hmacSHA1Sign(`${method}${path}${pairs.join('')}${digest}`, 'v2');
    const address = new URLSearchParams(
      Object.entries({ ...sent.query, sign_v: 'v2', sign_ts, sign }) as [string, string][],
    );
    const reply = await gateway.request(`${path}?${address}`, {
      method,
      body,
      headers: {
        'content-type': 'application/json;charset=utf-8',
        'x-auth-token': sent.token ?? token,
        'x-device-id': 'test-phone',
        'system-version': '14',
        ...sent.headers,
      },
    });
    return { status: reply.status, ...(await reply.json()) };
  };

  const control = async (path: string, body?: unknown, method = 'POST') => {
    const reply = await gateway.request(`/__control${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    return reply.json();
  };

  const readSms = async (phone: string) =>
    (await control(`/sms?phone=${phone}`, undefined, 'GET')).code;

  return {
    gateway,
    send,
    control,
    readSms,
    get: (path: string, query?: Sent['query'], rest?: Sent) =>
      send('GET', path, { query, ...rest }),
    post: (path: string, body?: unknown, rest?: Sent) => send('POST', path, { body, ...rest }),
    put: (path: string, body?: unknown, rest?: Sent) => send('PUT', path, { body, ...rest }),
    async logIn(phone: string) {
      const asked = {
        phoneNumber: phone,
        nationCode: 86,
        type: 'mobileLogin',
        neCaptcha: 'passed',
      };
      await send('POST', '/v2/common/sms/auth_code', { body: asked });
      const query = { phone, nation_code: 86, auth_code: await readSms(phone) };
      const reply = await send('POST', '/api/gateway/login-by-phone', { query });
      token = reply.data.token;
      return token;
    },
  };
};
