import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { festivalPictures } from './festival';
import { launchPicture } from './launchPicture';

const glyphs = join(__dirname, '../../node_modules/@phosphor-icons/core/assets');

/** The inner shapes of an icon, on a square of 256; `lines/` before its name gives its outline. */
const glyph = (name: string) => {
  const file = join(
    glyphs,
    name.startsWith('lines/') ? `regular/${name.slice(6)}.svg` : `fill/${name}-fill.svg`,
  );
  if (!/^(lines\/)?[a-z-]+$/.test(name) || !existsSync(file)) return undefined;
  return readFileSync(file, 'utf8').replace(/^<svg[^>]*>|<\/svg>$/g, '');
};

const hash = (text: string) =>
  [...text].reduce((sum, character) => (sum * 31 + character.charCodeAt(0)) >>> 0, 7);

/** Light, middle and deep tone of one hue. */
const palettes = [
  ['#e3edff', '#8fb4ff', '#3d5afe'],
  ['#dff6f3', '#7fd6cb', '#1f9e94'],
  ['#fff0df', '#ffc37d', '#f08a24'],
  ['#ffe8ea', '#ffa3aa', '#e85567'],
  ['#efe9ff', '#bba6f5', '#7757d6'],
  ['#e6f6e2', '#9bd68a', '#4c9f3c'],
];
const paletteOf = (name: string) => palettes[hash(name) % palettes.length];

const svg = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${shapes}</svg>`;

const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

const symbol = (name: string, x: number, y: number, size: number, color: string, opacity = 1) =>
  `<g transform="translate(${x} ${y}) scale(${size / 256})" fill="${color}" opacity="${opacity}">${glyph(name) ?? glyph('dna')}</g>`;

const text = (x: number, y: number, size: number, color: string, words: string, weight = 600) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${words}</text>`;

interface Look {
  hair: 'short' | 'long' | 'bun' | 'tails';
  hairColor: string;
  shirt: string;
}
const people: Record<string, Look> = {
  zhiyuan: { hair: 'short', hairColor: '#2f3140', shirt: '#3d5afe' },
  wanqing: { hair: 'long', hairColor: '#4a2f2a', shirt: '#1f9e94' },
  jianguo: { hair: 'short', hairColor: '#b9bcc6', shirt: '#566176' },
  xiulan: { hair: 'bun', hairColor: '#9a9dab', shirt: '#a05a7d' },
  xiaohe: { hair: 'tails', hairColor: '#3b2a28', shirt: '#ffb13d' },
  zhihe: { hair: 'short', hairColor: '#3a2c28', shirt: '#4c9f3c' },
};
const looks = Object.values(people);

const hairShapes = {
  short:
    '<path d="M62 92c-4-40 20-56 40-56s42 14 38 56c-6-18-16-26-24-28-14 8-38 6-46 4-4 4-6 14-8 24z"/>',
  long: '<path d="M58 142c-10-30-8-106 42-106s52 76 42 106c-12 12-72 12-84 0z"/>',
  bun: '<circle cx="100" cy="32" r="15"/><path d="M61 96c-6-44 18-58 39-58s45 14 39 58c-4-20-20-34-39-34s-35 14-39 34z"/>',
  tails:
    '<circle cx="52" cy="92" r="16"/><circle cx="148" cy="92" r="16"/><path d="M62 92c-4-40 18-54 38-54s42 14 38 54c-8-14-20-22-38-22s-30 8-38 22z"/>',
};

const avatar = (name: string) => {
  const { hair, hairColor, shirt } = people[name] ?? looks[hash(name) % looks.length];
  const [light, middle] = paletteOf(name);
  const behind = hair === 'long' ? `<g fill="${hairColor}">${hairShapes.long}</g>` : '';
  return svg(
    200,
    200,
    `<defs>${gradient('b', light, middle)}</defs><rect width="200" height="200" fill="url(#b)"/>
    ${behind}<path d="M32 200c0-38 30-54 68-54s68 16 68 54z" fill="${shirt}"/>
    <path d="M86 124h28v24c0 8-6 14-14 14s-14-6-14-14z" fill="#eebd9c"/>
    <ellipse cx="100" cy="94" rx="34" ry="39" fill="#f8d2b6"/>
    <g fill="${hairColor}">${hair === 'long' ? '<path d="M64 92c-2-34 16-48 36-48s38 14 36 48c-6-16-18-24-26-26-12 8-36 6-46 26z"/>' : hairShapes[hair]}</g>
    <g fill="#3a2c28"><circle cx="87" cy="97" r="3"/><circle cx="113" cy="97" r="3"/></g>
    <path d="M90 113q10 8 20 0" fill="none" stroke="#c9715f" stroke-width="3" stroke-linecap="round"/>`,
  );
};

const productGlyphs: Record<string, string> = {
  genetic: 'dna',
  child: 'baby',
  expansion: 'bowl-food',
  paternal: 'tree-structure',
  tumor: 'shield-plus',
  heart: 'heartbeat',
  stomach: 'bandaids',
  virus: 'virus',
  ovary: 'flower-lotus',
  vitamins: 'orange-slice',
  eyes: 'eye',
  gut: 'path',
  carrier: 'baby-carriage',
  diabetes: 'drop',
  genome: 'atom',
  quick: 'test-tube',
};

const product = (name: string) => {
  const [, middle, deep] = paletteOf(name);
  return svg(
    120,
    120,
    `<defs>${gradient('b', middle, deep)}</defs><rect width="120" height="120" rx="28" fill="url(#b)"/>${symbol(productGlyphs[name] ?? name, 24, 24, 72, '#fff')}`,
  );
};

/** A quiet landscape with one large motif: the first word of the name, when an icon has it. */
const scene = (width: number, height: number) => (name: string) => {
  const [light, middle, deep] = paletteOf(name);
  const motif = glyph(name) ? name : name.split('-')[0];
  const size = height * 0.62;
  // Also where the middle is cut out as a square.
  const x = width > 2 * height ? width - size * 1.2 : (width + height) / 2 - size * 1.15;
  return svg(
    width,
    height,
    `<defs>${gradient('b', light, middle)}</defs><rect width="${width}" height="${height}" fill="url(#b)"/>
    <circle cx="${width * 0.82}" cy="${height * 0.24}" r="${height * 0.3}" fill="#fff" opacity=".35"/>
    <path d="M0 ${height * 0.78}C${width * 0.25} ${height * 0.55} ${width * 0.45} ${height} ${width} ${height * 0.66}V${height}H0z" fill="${deep}" opacity=".18"/>
    <path d="M0 ${height * 0.9}C${width * 0.3} ${height * 0.74} ${width * 0.7} ${height * 1.05} ${width} ${height * 0.84}V${height}H0z" fill="${deep}" opacity=".3"/>
    ${symbol(motif, x, (height - size) / 2, size, deep, 0.85)}`,
  );
};

const badge = (words: string, color: string) => () =>
  svg(
    96,
    40,
    `<rect width="96" height="40" rx="20" fill="${color}"/>${text(16, 29, 24, '#fff', words)}`,
  );

const bar = (title: string, line: string, color: string) => () =>
  svg(
    670,
    160,
    `<defs>${gradient('b', color, '#22315f')}</defs><rect width="670" height="160" rx="20" fill="url(#b)"/>
    ${symbol('dna', 520, 16, 128, '#fff', 0.25)}${text(36, 72, 36, '#fff', title)}${text(36, 118, 24, '#fff', line, 400)}`,
  );

const icon = (name: string, color: string) => () => svg(96, 96, symbol(name, 8, 8, 80, color));
const tabIcon = (name: string) => () => svg(96, 96, symbol(name, 0, 0, 96, '#28282a'));

const fixed: Record<string, () => string> = {
  ...festivalPictures,
  'launch/spring': launchPicture,
  'tab/store': tabIcon('lines/storefront'),
  'tab/store-selected': tabIcon('storefront'),
  'banner/anniversary': bar('十年探索·感恩陪伴', '领取周年纪念卡片，参与庆典抽奖', '#e85567'),
  'upgrade/nav-icon': icon('arrow-fat-lines-up', '#f08a24'),
  'upgrade/item-icon': icon('sparkle', '#f08a24'),
  'upgrade/item-background': () => scene(686, 160)('sparkle'),
  'upgrade/badge-new': badge('NEW', '#ff3b30'),
  'upgrade/badge-upgrade': badge('升级', '#f08a24'),
  'upgrade/badge-renew': badge('焕新', '#7757d6'),
  'upgrade/button-unlock': bar('解锁更多项目', '无需重新采样，数据即刻解读', '#3d5afe'),
  'upgrade/bar-upgrade': bar('升级到基因检测 5', '新增 42 个项目，沿用已保存的样本', '#f08a24'),
  'upgrade/bar-renew': bar('以旧焕新', '老用户专享，旧报告免费保留', '#7757d6'),
};

const kinds: Record<string, (name: string) => string> = {
  avatar,
  product,
  /** Names an icon: `icon/heart`. */
  icon: (name) => icon(name, paletteOf(name)[2])(),
  banner: scene(750, 300),
  photo: scene(750, 500),
  square: scene(400, 400),
};

/** An SVG document for a name such as `avatar/wanqing` or `photo/carrot-salad`. */
export const draw = (name: string) => {
  const [kind, rest = kind] = name.split('/');
  return (fixed[name] ?? (() => (kinds[kind] ?? kinds.photo)(rest)))();
};
