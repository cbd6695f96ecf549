import { flagParam, numberParam, textParam } from './routeParams';

test.each<[unknown, string | undefined, number | undefined, boolean | undefined]>([
  ['13800000001', '13800000001', 13800000001, undefined],
  [5, '5', 5, undefined],
  [0, '0', 0, false],
  ['1', '1', 1, true],
  ['', '', undefined, undefined],
  [' ', ' ', undefined, undefined],
  ['true', 'true', undefined, true],
  [false, undefined, undefined, false],
  [Number.NaN, undefined, undefined, undefined],
  [{ toString: () => '1' }, undefined, undefined, undefined],
  [['1'], undefined, undefined, undefined],
  [null, undefined, undefined, undefined],
])('%j reads as the text %j, the number %j and the flag %j', (value, text, number, flag) => {
  expect([textParam(value), numberParam(value), flagParam(value)]).toEqual([text, number, flag]);
});
