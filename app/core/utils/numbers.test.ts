import Big from 'big.js';
import { checkIsNumber, cutString, price, toDecimal } from './numbers';

test.each([
  [3, '3.00'],
  ['3.1', '3.10'],
  ['12.345元', '12.35'],
  [1.005, '1.00'],
  ['元12', false],
  [undefined, false],
])('toDecimal of %j', (value, text) => {
  expect(toDecimal(value)).toBe(text);
});

test.each([
  [1234567, '1,234,567'],
  [-123456, '-123,456'],
  [999, '999'],
  ['1234567.8', '1234567.8'],
])('cutString of %j', (value, text) => {
  expect(cutString(value)).toBe(text);
});

test('prices are exact and divide to two decimals, as does the whole program', () => {
  expect(price.plus(0.1, '0.2')).toBe('0.3');
  expect(price.minus('0.3', 0.1)).toBe('0.2');
  expect(price.times('19.90', 3)).toBe('59.7');
  expect([price.div(1, 8), price.div(2, 3), price.div(10, 5)]).toEqual(['0.13', '0.67', '2']);
  expect([price.toString('12.50'), price.toString(1e21)]).toEqual(['12.5', `1${'0'.repeat(21)}`]);
  expect(Big(1).div(3).toString()).toBe('0.33');
});

test('checkIsNumber', () => {
  const numbers = ['0', '-12', '120', '1.50', '007.5', '0.01'];
  const others = ['', '00', '01', '-0', '0.0', '.5', '5.', '-1.5', '1e3', ' 1', '1.2.3'];
  expect(numbers.filter((text) => !checkIsNumber(text))).toEqual([]);
  expect(others.filter(checkIsNumber)).toEqual([]);
});
