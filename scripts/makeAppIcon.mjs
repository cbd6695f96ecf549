// Draws the icons that the phone's system shows, from the product's mark. Run it with tsx.
import { fileURLToPath } from 'node:url';
import { logoMark } from './icons/drawn.mjs';
import { launchChromium } from './tools';

const folder = new URL('../app/assets/appIcon/', import.meta.url);

/** `part` is how much of the square the mark's own 256-unit square takes up. */
const draw = (part, { background = 'none', color } = {}) => {
  const paths = logoMark.map(
    ({ d, fill, opacity = 1 }) =>
      `<path d="${d}" fill="${color ?? fill}" opacity="${color ? 1 : opacity}"/>`,
  );
  const edge = 128 / part;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${128 - edge} ${128 - edge} ${2 * edge} ${2 * edge}" width="100%" height="100%">
    <rect x="-999" y="-999" width="2999" height="2999" fill="${background}"/>${paths.join('')}</svg>`;
};

const icons = {
  // The App Store takes no transparent pixel.
  icon: [1024, draw(0.78, { background: '#fff' })],
  // Launchers cut what stands outside the middle two thirds. The splash screen shows it as well.
  foreground: [1024, draw(0.56)],
  // Filled by the system with a colour of its own.
  silhouette: [1024, draw(0.56, { color: '#fff' })],
  notification: [96, draw(1, { color: '#fff' })],
};

const browser = await launchChromium();
for (const [name, [size, svg]] of Object.entries(icons)) {
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  await page.setContent(`<body style="margin:0;overflow:hidden">${svg}</body>`);
  await page.screenshot({
    path: fileURLToPath(new URL(`${name}.png`, folder)),
    omitBackground: name !== 'icon',
  });
}
await browser.close();
