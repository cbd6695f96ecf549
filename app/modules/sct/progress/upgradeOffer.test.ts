import { findOffer } from './upgradeOffer';

const route = (barcode: string, ...types: string[]) => ({
  barcode,
  routeIncludes: types.map((type) => ({ type })),
});

test.each([
  ['no routes at all', [], true, undefined],
  ['another kit only', [route('b', 'UPGRADE')], true, undefined],
  ['another kit, where that counts too', [route('b', 'UPGRADE')], false, { type: 'UPGRADE' }],
  ['an unlock', [route('a', 'UNLOCK')], true, { type: undefined }],
  ['an unlock before a renewal', [route('a', 'UNLOCK', 'RENEW')], true, { type: 'RENEW' }],
])('%s', (_, routes, exact, offer) => {
  expect(findOffer({ upgradeable: true, routes }, 'a', exact)).toEqual(offer);
  expect(findOffer({ upgradeable: false, routes }, 'a', exact)).toBeUndefined();
});

test('a person without any route, as the store begins', () => {
  expect(findOffer([], '', false)).toBeUndefined();
});
