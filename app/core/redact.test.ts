import { redact, redactReport, redactUrl } from './redact';

test.each([
  ['https://h/a?token=1', 'https://h/a'],
  ['https://h/a?x=1&authCode=2&y=3#top', 'https://h/a?x=1&y=3#top'],
  ['https://h/a?auth%5Fcode=2&y=%E4%BD%A0', 'https://h/a?y=%E4%BD%A0'],
  ['https://h/#/a?Ticket=1&x=2', 'https://h/#/a?x=2'],
  ['https://h/a#token=1', 'https://h/a'],
  [
    `kl://dl?to=${encodeURIComponent('https://h/a?b=1&mergeToken=2')}`,
    `kl://dl?to=${encodeURIComponent('https://h/a?b=1')}`,
  ],
  ['see https://h/a?password=secret now', 'see https://h/a now'],
  ['client_id=1&client_secret=2', 'client_id=1'],
  ['https://h/a?x=%E0%A4%A&tokens=2', 'https://h/a?x=%E0%A4%A&tokens=2'],
  ['好吗? a=b', '好吗? a=b'],
])('redacts the address %s', (url, expected) => {
  expect(redactUrl(url)).toBe(expected);
});

test('drops secret fields at any depth and leaves the original alone', () => {
  const body = {
    phone: '1',
    password: 'p',
    list: [{ from_token: 't', 'X-Auth-Token': 't', keep: null }],
    login: { neCaptcha: 'c', url: 'https://h/?identify=3&a=1' },
    time: new Date(0),
    error: new Error('GET https://h/?token=1'),
  };
  expect(redact(body)).toEqual({
    phone: '1',
    list: [{ keep: null }],
    login: { url: 'https://h/?a=1' },
    time: new Date(0),
    error: 'Error: GET https://h/',
  });
  expect(body.password).toBe('p');
});

test.each([
  [
    { phoneNumber: '13800000001', nationCode: '86' },
    { phoneNumber: '138****0001', nationCode: '86' },
  ],
  [
    { username: '61234567', id: '61234567' },
    { username: '****4567', id: '61234567' },
  ],
  ['https://h/a?phone=61234567&token=1', 'https://h/a?phone=****4567'],
  ['{"phone_number":"61234567"}', '{"phone_number":"****4567"}'],
  ['sent to +8613800000001', 'sent to +86138****0001'],
  [
    { time: '1766640328123', barcode: '102-2024-0001' },
    { time: '1766640328123', barcode: '102-2024-0001' },
  ],
])('a crash report shows no whole phone number: %j', (value, expected) => {
  expect(redactReport<unknown>(value)).toEqual(expected);
});

test('copes with records that hold themselves', () => {
  const route: Record<string, unknown> = { name: 'a' };
  route.parent = { route, token: 't' };
  expect(redact(route)).toEqual({ name: 'a', parent: { route: '[circular]' } });
});
