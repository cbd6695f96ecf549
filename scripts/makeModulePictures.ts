// Draws the pictures in the folders of app/modules anew, from scenes that the sample gateway uses as
// well. Run it with tsx.
import { mkdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { SceneFormat, Topic } from '../gateway/data/pictures';
import { drawScene } from '../gateway/site/scenes';
import { head } from '../gateway/site/scenes/people';
import { at, box, colors, dot, line, oval, path, shade, tint } from '../gateway/site/scenes/shapes';
import { skincare } from '../gateway/site/scenes/skincare';
import { launchChromium } from './tools';

const { blue, coral, green, ink, skin, sky, wood, yellow } = colors;
const modules = fileURLToPath(new URL('../app/modules/', import.meta.url));

type Drawing = [width: number, height: number, shapes: string];

const svg = ([width, height, shapes]: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 2}" height="${height * 2}">${shapes}</svg>`;

const shapesOf = (topic: Topic, format: SceneFormat = 'wide') =>
  drawScene(format, topic).replace(/^<svg[^>]*>|<\/svg>$/g, '');

/**
 * The subject stands on the right: the left belongs to the name, which the app writes over it in
 * white.
 */
const cover = (topic: Topic, color: string): Drawing => [
  426,
  240,
  `<defs><linearGradient id="shade"><stop offset="0.2" stop-color="${color}"/><stop offset="0.75" stop-color="${color}" stop-opacity="0"/></linearGradient></defs>${at(300, 0, shapesOf(topic))}<rect width="426" height="240" fill="url(#shade)" opacity=".85"/>`,
];

/** Dark enough for white words all over it. */
const ground = (topic: Topic, color: string): Drawing => [
  426,
  260,
  at(213, 10, shapesOf(topic)) + box(0, 0, 426, 260, 0, color, 'opacity=".7"'),
];

const food = (color: string, shapes: string): Drawing => [
  64,
  64,
  dot(32, 32, 32, tint(color, 0.25)) + at(32, 32, shapes),
];

/** Marks a joint that can hurt, with a line to the words beside the picture. */
const mark = (x: number, y: number) =>
  line(`M${x} ${y}H178`, tint(coral, 0.6), 1.5, 'stroke-dasharray="1 5"') +
  dot(x, y, 13, coral, 'opacity=".25"') +
  dot(x, y, 6, coral) +
  dot(x, y, 2.5, '#fff');

/** A person at rest, with shoulder, knee and ankle marked. */
const body: Drawing = [
  180,
  362,
  oval(80, 346, 56, 7, ink, 'opacity=".12"') +
    line('M64 170 60 226 62 324', skin, 18) +
    line('M96 170 100 226 98 324', skin, 18) +
    path(
      'M53 324H71V344H42C42 336 48 332 53 328ZM89 324H107V328C112 332 118 336 118 344H89Z',
      blue,
    ) +
    path('M52 146H108L113 206H85L80 178 75 206H47Z', ink) +
    line('M50 84 36 126 42 164', skin, 12) +
    line('M110 84 124 126 118 164', skin, 12) +
    path('M72 44H88V66H72Z', skin) +
    path(
      'M70 58C76 65 84 65 90 58L110 66C120 70 122 84 124 98L109 102V152H51V102L36 98C38 84 40 70 50 66Z',
      tint(blue, 0.55),
    ) +
    head(80, 30, { hair: 'short', size: 1.25 }) +
    mark(112, 76) +
    mark(100, 226) +
    mark(98, 316),
];

/** Tells that there is something new. */
const news = (topic: Topic): Drawing => [426, 240, at(213, 0, shapesOf(topic))];

/** People all over the earth, joined by what they share. */
const earth: Drawing = [
  390,
  240,
  `<defs><linearGradient id="night" x2="0" y2="1"><stop stop-color="#163a78"/><stop offset="1" stop-color="${blue}"/></linearGradient><clipPath id="globe"><circle cx="195" cy="250" r="170"/></clipPath></defs>` +
    '<rect width="390" height="240" fill="url(#night)"/>' +
    [
      [40, 34],
      [92, 70],
      [140, 26],
      [262, 20],
      [322, 60],
      [356, 26],
      [20, 110],
      [372, 118],
    ]
      .map(([x, y]) => dot(x, y, 1.6, '#fff', 'opacity=".6"'))
      .join('') +
    dot(195, 250, 184, '#fff', 'opacity=".08"') +
    dot(195, 250, 170, sky) +
    `<g clip-path="url(#globe)">${path('M40 190C70 130 120 100 168 104 190 108 176 128 196 136 220 146 204 170 176 176 150 182 160 214 130 226 90 240 50 240 40 190Z', green)}${path('M232 112C262 104 310 130 336 168 352 196 340 230 306 232 286 232 290 204 268 196 240 186 258 164 240 150 226 140 216 118 232 112Z', green)}</g>` +
    line(
      'M96 142Q150 40 195 92T306 150M96 142Q180 190 306 150',
      '#fff',
      2,
      'stroke-dasharray="1 6"',
    ) +
    [
      at(
        96,
        142,
        dot(0, 0, 27, '#fff') +
          dot(0, 0, 24, tint(yellow, 0.5)) +
          head(0, 2, { hair: 'thin', hairColor: colors.grey, glasses: true }),
      ),
      at(
        195,
        88,
        dot(0, 0, 32, '#fff') +
          dot(0, 0, 29, tint(coral, 0.4)) +
          head(0, 2, { hair: 'short', size: 1.2 }),
      ),
      at(
        306,
        150,
        dot(0, 0, 27, '#fff') +
          dot(0, 0, 24, tint(colors.lilac, 0.45)) +
          head(0, 2, { hair: 'bob' }),
      ),
    ].join(''),
];

const ancestryDrawings: Record<string, Drawing> = {
  'gene-relation-earth': earth,
  'new-content': news('routes'),
  'new-paternal-line': news('village'),
  'clansmen-guide': news('album'),
};

const buyDrawings: Record<string, Drawing> = { 'guest-banner': news('kit') };

const researchDrawings: Record<string, Drawing> = {
  'product-upgrade': news('laboratory'),
  'project-hatched': news('report'),
  'health-record': [208, 192, at(104, -24, shapesOf('doctor', 'square'))],
  'health-record-guide': [
    390,
    844,
    // Words stand above the subject.
    `<rect width="390" height="844" fill="${tint(green, 0.2)}"/><g transform="translate(195 330) scale(1.7)">${shapesOf('doctor', 'tall')}</g>`,
  ],
  'survey-finished': [240, 240, at(120, 0, shapesOf('questionnaire', 'square'))],
};

const reportDrawings: Record<string, Drawing> = {
  'img-sport-1': cover('training', '#8a3a2c'),
  'img-sport-2': cover('runner', '#1f5f86'),
  'img-sport-3': cover('meal', '#8a5a1c'),
  'img-sport-4': cover('doctor', '#3d6b34'),
  'img-sport-5': cover('hike', '#24557f'),
  'img-sport-6': cover('mood', '#4f4a86'),
  'img-pregnancy-gailan': cover('pregnancy', '#5a4580'),
  'img-folate': ground('broccoli', '#2c5a2a'),
  'img-DHA': ground('meal', '#7a3d10'),
  'img-calcium': ground('milk', '#114a75'),
  'img-yundongsunshang': body,
  'img-skincare-default': [
    180,
    180,
    box(0, 0, 180, 180, 0, '#f3f3f5') + at(90, 92, skincare.cream(colors.grey)),
  ],
  'icon-tanshuihuahewu': food(
    yellow,
    path('M-19-2H19C19 12 10 18 0 18S-19 12-19-2Z', blue) +
      path('M-17-2C-16-16 16-16 17-2Z', '#fff') +
      line('M-7-8h3M2-6h3M-1-10h2M8-6h2', tint(ink, 0.25), 1.6),
  ),
  'icon-zhifang': food(
    green,
    path('M0-21C8-21 9-10 13-2 19 12 10 20 0 20S-19 12-13-2C-9-10-8-21 0-21Z', shade(green, 0.3)) +
      path('M0-17C5-17 6-8 10 0 14 11 7 16 0 16S-14 11-10 0C-6-8-5-17 0-17Z', tint(green, 0.5)) +
      dot(0, 5, 6.5, wood),
  ),
  'icon-danbaizhi': food(
    coral,
    path('M-4-17C8-22 20-12 18 0 16 10 8 10 2 16-6 22-20 14-19 2-18-8-12-13-4-17Z', '#fff') +
      dot(-1, 0, 7.5, yellow) +
      oval(-3, -2.5, 2, 1.4, '#fff', 'opacity=".7"'),
  ),
};

const files = (area: string, drawings: Record<string, Drawing>) => {
  mkdirSync(`${modules}${area}/assets`, { recursive: true });
  return Object.entries(drawings).map(
    ([name, drawing]) => [`${modules}${area}/assets/${name}.webp`, drawing] as const,
  );
};

const browser = await launchChromium();
const page = await browser.newPage();
for (const [file, drawing] of [
  ...files('report', reportDrawings),
  ...files('ancestor', ancestryDrawings),
  ...files('buy', buyDrawings),
  ...files('research', researchDrawings),
]) {
  const data = await page.evaluate(async (source) => {
    const image = new Image();
    image.src = `data:image/svg+xml;utf8,${encodeURIComponent(source)}`;
    await image.decode();
    const canvas = document.createElement('canvas');
    canvas.width = image.width;
    canvas.height = image.height;
    canvas.getContext('2d')?.drawImage(image, 0, 0);
    return canvas.toDataURL('image/webp', 0.86);
  }, svg(drawing));
  writeFileSync(file, Buffer.from(data.split(',')[1], 'base64'));
}
await browser.close();
