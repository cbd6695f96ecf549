import { getRichContentImgs, isHTML, removeHtmlTag, toHtml, toPlainText } from './html';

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

test('what was typed into a plain field reads as it was typed', () => {
  const typed = 'a <b c> d\n\nPSA <4 正常，>10 就医 <3';
  expect(toPlainText(typed)).toBe(typed);
  expect(toHtml(typed)).toBe('a &lt;b c> d<br><br>PSA &lt;4 正常，>10 就医 &lt;3');
  const written =
    '<p class="a">LDL&nbsp;&lt; 3</p><p><br></p><p><b>HDL</b> 1<br/>A&amp;B</p><img src="1">';
  expect(toPlainText(written)).toBe('LDL < 3\n\nHDL 1\nA&B');
  expect(toHtml(written)).toBe(written);
});

test('getRichContentImgs finds the address of every picture', () => {
  const html = `<p><IMG data-src="x" src="https://a.example/1.png" alt="1"><img src='2.png'/><img src=3.png><img></p>`;
  expect(getRichContentImgs(html)).toEqual(['https://a.example/1.png', '2.png', '3.png', '<img>']);
  expect(getRichContentImgs('')).toEqual([]);
});
