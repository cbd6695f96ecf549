import { getRichContentImgs, isHTML, removeHtmlTag } from './html';

test('isHTML wants a closed element within one line', () => {
  const html = ['a <b>c</b>', 'a<br/>', 'x\n<p>y</p>'];
  const plain = ['a < b > c', '<p>\n</p>', '</p>', '<>'.repeat(20000)];
  expect(html.filter((text) => !isHTML(text))).toEqual([]);
  expect(plain.filter(isHTML)).toEqual([]);
});

test('removeHtmlTag keeps the tags it is told to', () => {
  const html = '<p class="a">1&nbsp;<strong>2</strong></p><br/>';
  expect(removeHtmlTag(html)).toBe('12');
  expect(removeHtmlTag(html, 'strong')).toBe('1<strong>2</strong>');
  expect(removeHtmlTag(html, 'p')).toBe('<p class="a">12</p>');
});

test('getRichContentImgs finds the address of every picture', () => {
  const html = `<p><IMG data-src="x" src="https://a.example/1.png" alt="1"><img src='2.png'/><img src=3.png><img></p>`;
  expect(getRichContentImgs(html)).toEqual(['https://a.example/1.png', '2.png', '3.png', '<img>']);
  expect(getRichContentImgs('')).toEqual([]);
});
