import { drawAnniversary } from './anniversary';
import { drawCertificate } from './certificate';
import { festivalPictures } from './festival';
import { drawCard, drawCardHead, drawDescent, drawJourney, drawWorld } from './geneCards';
import { groupGlyphs, productGlyphs, symbol } from './glyphs';
import { greetingPictures } from './greetings';
import { launchPicture } from './launchPicture';
import { posters } from './posters';
import { drawCategory, reportPictures } from './reportPictures';
import { drawScene, isSceneFormat } from './scenes';
import { drawAvatar } from './scenes/avatars';
import { drawMove } from './scenes/moves';
import { drawSkincare } from './scenes/skincare';
import { drawVersions } from './versions';
import { yearbookPictures } from './yearbook';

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

const text = (x: number, y: number, size: number, color: string, words: string, weight = 600) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${words}</text>`;

const product = (name: string) => {
  const [, middle, deep] = paletteOf(name);
  return svg(
    120,
    120,
    `<defs>${gradient('b', middle, deep)}</defs><rect width="120" height="120" rx="28" fill="url(#b)"/>${symbol(productGlyphs[name] ?? name, 24, 24, 72, '#fff')}`,
  );
};

const bar = (title: string, line: string, color: string) => () =>
  svg(
    670,
    160,
    `<defs>${gradient('b', color, '#22315f')}</defs><rect width="670" height="160" rx="20" fill="url(#b)"/>
    ${symbol('dna', 520, 16, 128, '#fff', 0.25)}${text(36, 72, 36, '#fff', title)}${text(36, 118, 24, '#fff', line, 400)}`,
  );

const entryGlyphs: Record<string, [glyph: string, ground: string, color: string]> = {
  genetic: ['dna', '#e3edff', '#3f6fe0'],
  ancestry: ['tree-structure', '#fdeeda', '#d98324'],
  research: ['flask', '#efe9ff', '#7757d6'],
  cards: ['cards', '#dff6f3', '#1f9e94'],
  tumor: ['shield-plus', '#e6f6e2', '#4c9f3c'],
  heart: ['heartbeat', '#ffe8ea', '#e85567'],
  diabetes: ['drop', '#fff0df', '#f08a24'],
  answers: ['chats-circle', '#e1f3fd', '#2b95cf'],
  upgrade: ['arrow-fat-lines-up', '#fff3d6', '#d99a16'],
};

/** A symbol on a tinted ground with round corners. */
const tile = (shape: string, ground: string, color: string) =>
  svg(
    144,
    144,
    `<rect width="144" height="144" rx="44" fill="${ground}"/>${symbol(shape, 30, 30, 84, color)}`,
  );

/** An entry of the home's grid. */
const entry = (name: string) => tile(...(entryGlyphs[name] ?? entryGlyphs.genetic));

const group = (name: string) => {
  const [ground, , color] = paletteOf(name);
  return tile(groupGlyphs[name] ?? 'dna', ground, color);
};

/** A scene of 600 by 240 as part of a larger drawing. */
const inlay = (topic: string, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale / 2})">${drawScene('banner', topic)}</g>`;

const titleGrounds: Record<string, string> = {
  album: '#b0713a',
  coffee: '#8a5f4a',
  heart: '#c25668',
  sleep: '#5a579a',
};

/** A scene that leaves its left half to a title, which the app writes over it in white. */
const titled = (topic: string) => {
  const ground = titleGrounds[topic] ?? '#3f6fb5';
  return svg(
    648,
    240,
    `${inlay(topic, 222, 0)}<path d="M0 0H420C384 70 438 150 404 240H0Z" fill="#fff" opacity=".55"/>
    <path d="M0 0H406C370 70 424 150 390 240H0Z" fill="${ground}"/>`,
  );
};

/** A narrow banner: words on the left, a scene on the right. */
const strip =
  (height: number, title: string, line: string, topic: string, ground: string) => () => {
    const scale = Math.max(0.7, height / 240);
    return svg(
      670,
      height,
      `<defs><linearGradient id="fade"><stop offset="0.6" stop-color="${ground}"/><stop offset="1" stop-color="${ground}" stop-opacity="0"/></linearGradient></defs>
    ${inlay(topic, 250, (height - 240 * scale) / 2, scale)}<rect width="480" height="${height}" fill="url(#fade)"/>
    ${text(32, height / 2 - 4, 43 * scale, '#28282a', title)}${text(32, height / 2 + 45 * scale, 30 * scale, '#606062', line, 400)}`,
    );
  };

const icon = (name: string, color: string) => () => svg(96, 96, symbol(name, 8, 8, 80, color));
const tabIcon = (name: string) => () => svg(96, 96, symbol(name, 0, 0, 96, '#28282a'));

const fixed: Record<string, () => string> = {
  ...festivalPictures,
  ...greetingPictures,
  ...posters,
  ...reportPictures,
  ...yearbookPictures,
  'table/versions': drawVersions,
  'gene-card/journey': drawJourney,
  'gene-card/map': drawWorld,
  'launch/spring': launchPicture,
  'tab/store': tabIcon('lines/storefront'),
  'tab/store-selected': tabIcon('storefront'),
  'banner/anniversary': strip(
    160,
    '十年探索·感恩陪伴',
    '领取纪念卡片，参与抽奖',
    'gift',
    '#ffe9c4',
  ),
  'strip/offer': strip(240, '基因检测 5', '一次采样，500 多项结果', 'kit', '#dcf1fa'),
  'strip/family': strip(240, '家人一起检测', '每人减免 200 元', 'family', '#ffeccc'),
  'strip/yearbook': strip(160, '家族溯源年鉴', '十周年特别呈现', 'album', '#fdeeda'),
  'strip/crowdfunding': strip(116, '林氏寻根计划', '支持家谱，领取证书', 'album', '#fbeedb'),
  'strip/ancestry-app': strip(116, '下载祖源应用', '和家人一起续写家谱', 'village', '#e4f1fb'),
  'strip/ancestry-gift': strip(116, '邀请家人测祖源', '各得一份祖源报告', 'village', '#fdeeda'),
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
  'upgrade/button-unlock': bar('解锁更多项目', '无需重新采样，数据即刻解读', '#3d5afe'),
  'upgrade/bar-upgrade': bar('解锁全部项目', '新增 42 个项目，沿用已保存的样本', '#f08a24'),
  'upgrade/bar-renew': bar('以旧焕新', '老用户专享，旧报告免费保留', '#7757d6'),
};

const kinds: Record<string, (name: string) => string> = {
  avatar: drawAvatar,
  product,
  entry,
  titled,
  card: drawCard,
  certificate: drawCertificate,
  'card-head': drawCardHead,
  descent: drawDescent,
  anniversary: drawAnniversary,
  /** A group of report items, on a ground of its own or white on the group's card. */
  group,
  'group-card': (name) =>
    svg(160, 160, symbol(groupGlyphs[name] ?? 'dna', 28, 28, 120, '#fff', 0.35)),
  'class-card': (name) =>
    svg(160, 160, symbol(`soft/${groupGlyphs[name] ?? 'dna'}`, 20, 20, 120, '#fff', 0.95)),
  category: drawCategory,
  skincare: drawSkincare,
  /** A step of a plan: grey, or blue as `drop-chosen`. */
  step: (name) => {
    const glyph = name.replace('-chosen', '');
    return icon(glyph, glyph === name ? '#909095' : '#007aff')();
  },
  move: drawMove,
  /** Names an icon: `icon/heart`. */
  icon: (name) => icon(name, paletteOf(name)[2])(),
};

/** An SVG document for a name such as `avatar/wanqing` or `photo/meal`. */
export const draw = (name: string) => {
  const [kind, rest = kind] = name.split('/');
  const drawn = fixed[name] ?? (kinds[kind] && (() => kinds[kind](rest)));
  return drawn?.() ?? drawScene(isSceneFormat(kind) ? kind : 'photo', rest);
};
