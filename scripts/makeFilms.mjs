// Draws the films of the sample gateway anew. Run it with tsx; it needs ffmpeg.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { fileURLToPath } from 'node:url';
import { cardFilmSeconds, cardSize, drawAnniversaryCard } from '../gateway/site/anniversary';
import { filmPicture, filmSeconds, filmSize } from '../gateway/site/scenes/collectionFilm';
import { drawMove, moveFilmSeconds, moveNames } from '../gateway/site/scenes/moves';
import { launchChromium } from './tools';

const rate = 25;
const card = (tier) => ({
  size: cardSize,
  seconds: cardFilmSeconds,
  draw: (now) => drawAnniversaryCard(tier, now),
});
const films = {
  collection: { size: filmSize, seconds: filmSeconds, draw: filmPicture },
  'card-sliver': card('sliver'),
  'card-gold': card('gold'),
  'card-chrom': card('chrom'),
  'card-ancestry': card('ancestry'),
  ...Object.fromEntries(
    moveNames.map((name) => [
      `moves/${name}`,
      { size: [240, 240], seconds: moveFilmSeconds, draw: (now) => drawMove(name, now) },
    ]),
  ),
};

const makeFilm = async (page, name, { size, seconds, draw }) => {
  const [width, height] = size.map((side) => side * 2);
  await page.setViewportSize({ width, height });
  const file = fileURLToPath(new URL(`../gateway/site/films/${name}.mp4`, import.meta.url));
  const encoder = spawn(
    'ffmpeg',
    `-loglevel error -y -f image2pipe -framerate ${rate} -i - -c:v libx264 -preset veryslow -crf 30 -g 50 -pix_fmt yuv420p -movflags +faststart`
      .split(' ')
      .concat(file),
    { stdio: ['pipe', 'ignore', 'inherit'] },
  );
  for (let frame = 0; frame < seconds * rate; frame++) {
    await page.setContent(`<body style="margin:0">${draw(frame / rate)}`);
    const drawn = encoder.stdin.write(await page.screenshot());
    if (!drawn) await once(encoder.stdin, 'drain');
  }
  encoder.stdin.end();
  const [code] = await once(encoder, 'close');
  if (code) throw new Error(`ffmpeg ended with ${code}`);
};

const browser = await launchChromium();
const page = await browser.newPage();
// All of them, or those that are named.
const names = process.argv.length > 2 ? process.argv.slice(2) : Object.keys(films);
for (const name of names) await makeFilm(page, name, films[name]);
await browser.close();
