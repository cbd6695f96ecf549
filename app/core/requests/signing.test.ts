import { createHash } from 'node:crypto';
import { environment } from '@/core/environment';
import { fakeService } from './fakeService';
import { mainHttpClient } from './mainHttpClient';
import { getSignatureString, isSampleReportRequest } from './signing';

// The signature is the signed text itself, so that the tests can read it.
jest.mock('@/platform/requestSigner', () => ({ hmacSHA1Sign: async (text: string) => text }));

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(1700000000999);
  jest.spyOn(Math, 'random').mockReturnValue(0);
});
afterEach(() => jest.restoreAllMocks());

const sorted = 'sign_ts=1700000000sign_v=v1';

test.each([
  ['https://gateway.example.com/v1/a', 'GET', undefined, undefined, `GET/v1/a${sorted}`],
  ['http://127.0.0.1:8090/v1/a', 'GET', undefined, undefined, `GET/v1/a${sorted}`],
  ['/v1/a', 'GET', { page: 1, size: 20 }, undefined, `GET/v1/apage=1${sorted}size=20`],
  ['/v1/a', 'GET', { page: 1, page2: 1 }, undefined, `GET/v1/apage2=1page=1${sorted}`],
  [
    '/v1/a',
    'GET',
    { a: null, b: undefined, c: '', d: ['x', '你'], e: false },
    undefined,
    `GET/v1/ac=d=x,你e=false${sorted}`,
  ],
  ['/v1/a', 'POST', {}, '{}', `POST/v1/a${sorted}99914b932bd37a50b983c5e7c90ae93b`],
] as const)('signs %s %s %j %j', async (url, method, params, data, text) => {
  const signed = await getSignatureString({ url, method, params, data });
  expect(signed.sign).toBe(text);
});

test('draws among three keys in a release and online, else among five', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.999);
  const draw = async (settings: Partial<typeof environment>) => {
    const restore = { ...environment };
    Object.assign(environment, settings);
    const { sign_v } = await getSignatureString({ method: 'GET', url: '/' });
    Object.assign(environment, restore);
    return sign_v;
  };
  expect(await draw({ isRelease: true })).toBe('v3');
  expect(await draw({ isRelease: false, apiName: 'online' })).toBe('v3');
  expect(await draw({ isRelease: false, apiName: 'beta' })).toBe('v5');
});

test('what the gateway receives is what was signed', async () => {
  const service = fakeService();
  await mainHttpClient.post(
    '/v1/a%2Fb',
    { name: '基因 😀', when: new Date(0), gone: undefined },
    { params: { text: 'a+b &c=你', list: [1, 2], none: null } },
  );
  const { method, url, body } = service.last;
  const { sign, ...received } = Object.fromEntries(url.searchParams);
  const pairs = Object.entries(received).map((pair) => pair.join('='));
  const digest = createHash('md5')
    .update(body ?? '')
    .digest('hex');
  expect(Object.keys(received).sort()).toEqual(['list', 'sign_ts', 'sign_v', 'text']);
  expect(sign).toBe(method + url.pathname + pairs.sort().join('') + digest);
});

test.each([
  ['/v3/report/family-contrast/items?barcode=1', true],
  ['https://gateway.example.com/v3/report/list', true],
  ['/v3/report', false],
  ['/v1/order?next=/v3/report/list', false],
  ['/api/sct/chip-status', true],
  ['/api/sct/bindable', false],
  ['/v2/sct_as/persons/bindable_persons', false],
])('the example token may read %s: %s', (url, expected) => {
  expect(isSampleReportRequest(url)).toBe(expected);
});
