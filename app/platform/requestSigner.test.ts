import { hmacSHA1Sign } from './requestSigner.web';

it('signs with the key of the asked version, Chinese text as UTF-8', async () => {
  const text =
    'POST/v1/user/handle-loga=你b=2sign_ts=1700000000sign_v=v2e499d5de3e233dced7b2bc5c021f5e3c';
  expect(await hmacSHA1Sign(text, 'v2')).toBe('ecbc055831926b14d27c270cb64d6ef8bc1f5579');
});
