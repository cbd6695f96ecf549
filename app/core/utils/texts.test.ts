import {
  checkBeyondMaxWord,
  convertNewLine,
  ellipsis,
  filterCharKeepLast,
  getCharNum,
  phoneNumberEncode,
} from './texts';

test.each([
  [['一二三四五'], '一二三四五'],
  [['一二三四五六'], '一二三四五...'],
  [['abcdefghijk'], 'abcdefghij...'],
  [['一二三四a五'], '一二三四a...'],
  [['abcdef', 5, false], 'abcde...'],
  [['一二三四😀'], '一二三四...'],
  [['  '], ''],
  [[''], ''],
] as [Parameters<typeof ellipsis>, string][])('ellipsis %j', (parameters, text) => {
  expect(ellipsis(...parameters)).toBe(text);
});

test('a Chinese character is two wide', () => {
  expect([undefined, 0, 'a好'].map(getCharNum)).toEqual([0, 1, 3]);
  expect([checkBeyondMaxWord('好'.repeat(10)), checkBeyondMaxWord(`${'好'.repeat(10)}a`)]).toEqual([
    false,
    true,
  ]);
});

test('parts of a text are masked, removed and replaced', () => {
  expect(phoneNumberEncode('13800138000')).toBe('138****8000');
  expect(phoneNumberEncode(undefined)).toBe('');
  expect(filterCharKeepLast('基因检测检测报告', '检测')).toBe('基因检测报告');
  expect(filterCharKeepLast('基因报告', '检测')).toBe('基因报告');
  expect(convertNewLine('a\\nb\\nc')).toBe('a\nb\nc');
  expect(convertNewLine(undefined)).toBeUndefined();
});
