import { isCodeIn, resultCodes } from './resultCodes';

test.each([
  [1000, ['TOKEN_ERROR']],
  [1105, ['ULTRA_VIRES', 'BARCODE_ULTRA_VIRES']],
  [1115, ['ULTRA_VIRES', 'USER_NO_AUTHORIZE']],
  [1150, ['ULTRA_VIRES']],
  [3601, ['SERVER_ERROR', 'UGC_BAN']],
  [4003, ['SENSITIVE_WORD', 'FORBIDDEN']],
  [4004, ['NOT_HAVE_ITEMS']],
  [5599, ['SERVICE_UNDER_MAINTENANCE']],
  [8000, ['ALIPAY_SUCCESS']],
  [100001, ['SERVERS_UNKNOWN_ERROR']],
  [-1, ['SOURCE_ERROR']],
  [undefined, []],
])('%s belongs to %j alone', (code, names) => {
  const matching = Object.entries(resultCodes).filter(([, entry]) => isCodeIn(entry, code));
  expect(matching.map(([name]) => name)).toEqual(names);
});
