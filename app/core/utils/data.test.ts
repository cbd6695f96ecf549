import { deepMerge, getMD5EncryptionString, safeJsonParse, toBase64 } from './data';

test('deepMerge lays one record over another and changes neither', () => {
  const base = { a: 1, list: [1, 2], inner: { x: 1, y: 2 }, text: 'abc' };
  const extra = { a: 0, b: false, list: [3], inner: { y: 3 }, text: { z: 1 } };
  expect(deepMerge(base, extra)).toEqual({
    a: 1,
    list: [3],
    inner: { x: 1, y: 3 },
    text: { z: 1 },
  });
  expect(base.inner).toEqual({ x: 1, y: 2 });
  deepMerge({}, JSON.parse('{"__proto__": {"polluted": true}}'));
  expect({}).not.toHaveProperty('polluted');
});

test('safeJsonParse falls back when there is no JSON', () => {
  expect(
    ['{"a":1}', 'null', '{', undefined, null].map((text) => safeJsonParse(text, 'none')),
  ).toEqual([{ a: 1 }, null, 'none', 'none', 'none']);
});

test('toBase64 is Base64 without its end', () => {
  for (const text of ['', 'a', 'ab', 'abc', 'pass word\u00ff!']) {
    expect(toBase64(text)).toBe(Buffer.from(text, 'latin1').toString('base64').replace(/=+$/, ''));
  }
  // A character whose code exceeds a byte changes the one before it.
  expect(toBase64('a\u0101')).toBe('YQE');
});

test('getMD5EncryptionString digests both texts as UTF-8', () => {
  expect(getMD5EncryptionString('ab', 'c')).toBe('900150983cd24fb0d6963f7d28e17f72');
  expect(getMD5EncryptionString('中', '文')).toBe('a7bac2239fcdcb3a067903d8077c4a07');
});
