import { checkPhoneNumber, toPhoneDigits, validatePassword } from './checks';

test.each([
  ['12345', '密码长度不能少于6位'],
  ['000000', '密码不能为重复数字'],
  ['654321', '密码不能为连续数字'],
  ['12345678', '密码不能为连续数字'],
  ['135791', undefined],
  ['02468', '密码长度不能少于6位'],
  ['024680', undefined],
  ['abcdef', undefined],
  ['aaaaaa', undefined],
])('the password %s', (password, message) => {
  expect(validatePassword(password)).toEqual(
    message ? { isValid: false, message } : { isValid: true },
  );
});

test.each([
  ['13800138000', 86, true],
  ['1380013800', 86, false],
  ['138001380001', 86, false],
  ['138 0013800', 86, false],
  ['123456', 1, true],
  ['12345', 1, false],
  ['1'.repeat(17), 1, false],
])('the number %s of +%s', (number, code, isValid) => {
  expect(checkPhoneNumber(number, code)).toBe(isValid);
});

test.each([
  ['138 0000 0009', 86],
  [' +86 138-0000-0009 ', 86],
  ['008613800000009', 86],
  ['8613800000009', 86],
  ['+49 13800000009', 49],
  ['１３８００００　０００９', 86],
])('the number in "%s"', (text, diallingCode) => {
  expect(toPhoneDigits(text, diallingCode)).toBe('13800000009');
});
