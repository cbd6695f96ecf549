// Draws the film that shows how a sample is taken. Run it with tsx; it needs ffmpeg.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';
import { filmPicture, filmSeconds, filmSize } from '../gateway/site/scenes/collectionFilm';
import { launchChromium } from './tools';

const rate = 25;
const [width, height] = filmSize.map((side) => side * 2);
const file = fileURLToPath(new URL('../gateway/site/collection.webm', import.meta.url));

const encoder = spawn(
  'ffmpeg',
  `-loglevel error -y -f image2pipe -framerate ${rate} -i - -c:v libvpx-vp9 -crf 36 -b:v 0 -g 50 -row-mt 1 -pix_fmt yuv420p`
    .split(' ')
    .concat(file),
  { stdio: ['pipe', 'ignore', 'inherit'] },
);
const browser = await launchChromium();
const page = await browser.newPage({ viewport: { width, height } });
for (let frame = 0; frame < filmSeconds * rate; frame++) {
  await page.setContent(`<body style="margin:0">${filmPicture(frame / rate)}`);
  const drawn = encoder.stdin.write(await page.screenshot());
  if (!drawn) await once(encoder.stdin, 'drain');
}
await browser.close();
encoder.stdin.end();
const [code] = await once(encoder, 'close');
process.exitCode = code;
