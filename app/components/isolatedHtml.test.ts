import { isolatedHtml } from './isolatedHtml';

test('no content goes by the height of the window, which goes by the content', () => {
  const html = '<p style="height:calc(50.5vh + 1px);min-height: 100VH"><img src="a:b/1vh.png">';
  expect(isolatedHtml({ html, nonce: 'a', isRelease: false })).toContain(
    '<p style="height:calc(50.5% + 1px);min-height: 100%"><img src="a:b/1vh.png">',
  );
});
