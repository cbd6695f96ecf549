import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { festivalPictures } from './festival';
import { launchPicture } from './launchPicture';
import { drawScene, isSceneFormat } from './scenes';
import { drawAvatar } from './scenes/avatars';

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
  'square/qr-code': () =>
    svg(
      400,
      400,
      `<rect width="400" height="400" fill="#fff"/>${symbol('lines/qr-code', 8, 8, 384, '#28282a')}`,
    ),
  'upgrade/item-background': () =>
    svg(
      686,
      160,
      `<defs>${gradient('b', '#fff3dc', '#ffe4b0')}</defs><rect width="686" height="160" fill="url(#b)"/>`,
    ),
  'upgrade/badge-new': badge('NEW', '#ff3b30'),
  'upgrade/badge-upgrade': badge('升级', '#f08a24'),
  'upgrade/badge-renew': badge('焕新', '#7757d6'),
  'upgrade/button-unlock': bar('解锁更多项目', '无需重新采样，数据即刻解读', '#3d5afe'),
  'upgrade/bar-upgrade': bar('升级到基因检测 5', '新增 42 个项目，沿用已保存的样本', '#f08a24'),
  'upgrade/bar-renew': bar('以旧焕新', '老用户专享，旧报告免费保留', '#7757d6'),
};

const kinds: Record<string, (name: string) => string> = {
  avatar: drawAvatar,
  product,
  /** Names an icon: `icon/heart`. */
  icon: (name) => icon(name, paletteOf(name)[2])(),
};

/** An SVG document for a name such as `avatar/wanqing` or `photo/meal`. */
export const draw = (name: string) => {
  const [kind, rest = kind] = name.split('/');
  const drawn = fixed[name] ?? (kinds[kind] && (() => kinds[kind](rest)));
  return drawn?.() ?? drawScene(isSceneFormat(kind) ? kind : 'photo', rest);
};
