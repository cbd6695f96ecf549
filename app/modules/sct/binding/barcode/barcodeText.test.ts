import { followTyping, formatBarcode } from './barcodeText';

test.each([
  ['', ''],
  ['80000000001', '800-0000-0001'],
  ['800-0000-0001', '800-0000-0001'],
  ['8000', '800-0'],
])('a scanned %j becomes %j', (scanned, shown) => {
  expect(formatBarcode(scanned)).toBe(shown);
});

/** Each key as it is pressed; "<" deletes. */
const type = (keys: string) =>
  [...keys].reduce(
    (shown, key) => followTyping(shown, key === '<' ? shown.slice(0, -1) : shown + key),
    '',
  );

test.each([
  ['123', '123-'],
  ['12345678901', '123-4567-8901'],
  ['123<', '123'],
  ['123<4', '123-4'],
  ['1234567<<8', '123-4568-'],
])('typing %j shows %j', (keys, shown) => {
  expect(type(keys)).toBe(shown);
});

test('a text pasted at once stays as it is', () => {
  expect(followTyping('', '12345678901')).toBe('12345678901');
});
