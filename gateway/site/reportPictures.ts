import { symbol } from './glyphs';
import { drawScene } from './scenes';
import { svg } from './scenes/shapes';

const words = (x: number, y: number, size: number, text: string) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="600" fill="#fff" text-anchor="middle" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${text}</text>`;

/** What stands for each category of the report and each of its tools. */
const categories: Record<string, [glyph: string, color: string]> = {
  disease: ['heartbeat', '#7757d6'],
  cancer: ['shield-plus', '#e85567'],
  inherit: ['git-fork', '#2b7fd9'],
  drug: ['pill', '#3f9a4c'],
  nutrition: ['bowl-food', '#d9861a'],
  trait: ['fingerprint', '#179b93'],
  fitness: ['barbell', '#e2672b'],
  skin: ['flower-lotus', '#d6558f'],
  sleep: ['moon-stars', '#5a64b8'],
  expansion: ['carrot', '#c77a12'],
  'health-record': ['clipboard-text', '#2b7fd9'],
  family: ['users-three', '#d9861a'],
  updates: ['clock-counter-clockwise', '#179b93'],
  'fitness-plan': ['person-simple-run', '#fff'],
  'skin-plan': ['drop', '#fff'],
  reading: ['book-open-text', '#2b7fd9'],
  composition: ['chart-pie-slice', '#2b7fd9'],
  maternal: ['gender-female', '#d6558f'],
  relatives: ['users-three', '#d9861a'],
  clan: ['tree-structure', '#179b93'],
  'relatives-map': ['map-trifold', '#5a64b8'],
};

export const drawCategory = (name: string) => {
  const [glyph, color] = categories[name] ?? categories.trait;
  return svg(72, 72, symbol(`soft/${glyph}`, 4, 4, 64, color));
};

/** Fills the upper right corner of a card; below it the picture is empty. */
const corner = (width: number, text: string, color: string) => () =>
  svg(
    width,
    34,
    `<path d="M0 0H${width - 12}A12 12 0 0 1 ${width} 12V16H8A8 8 0 0 1 0 8Z" fill="${color}"/>${words(width / 2, 12, 10, text)}`,
  );

/** Tells how to reach the expert; the app shows it 724 high. */
const expertGuide = () => {
  const steps = ['保存这张图片', '打开微信“扫一扫”，从相册选取', '添加后发送检测人的姓名'];
  const lines = steps.map(
    (step, index) =>
      `<circle cx="56" cy="${585 + index * 38}" r="12" fill="#02a68a"/>${words(56, 590 + index * 38, 13, String(index + 1))}<text x="80" y="${590 + index * 38}" font-size="15" fill="#28282a" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${step}</text>`,
  );
  return svg(
    390,
    724,
    `<rect width="390" height="724" fill="#e6f7f3"/><g transform="scale(0.325)">${drawScene('banner', 'doctor')}</g>
    <rect y="156" width="390" height="568" fill="#02a68a"/>${words(195, 206, 24, '专家一对一解读')}${words(195, 234, 14, '幽门螺旋杆菌检测结果的治疗与复查')}
    <rect x="24" y="260" width="342" height="440" rx="16" fill="#fff"/>${symbol('lines/qr-code', 75, 280, 240, '#28282a')}${lines.join('')}`,
  );
};

export const reportPictures: Record<string, () => string> = {
  'guide/expert': expertGuide,
  /** As tall as a phone: words stand above the subject. */
  'guide/skin': () =>
    drawScene('tall', 'skin').replace(
      /viewBox.*?>/,
      'viewBox="-111 -195 222 480" width="780" height="1688">',
    ),
  'upgrade/badge-new': corner(48, 'NEW', '#007aff'),
  'upgrade/badge-upgrade': corner(48, '升级', '#f08a24'),
  'upgrade/badge-renew': corner(48, '焕新', '#7757d6'),
  'corner/new-report': corner(56, '新报告', '#ff3b30'),
  'corner/progress': corner(56, '检测中', '#4081D4'),
  'category-ground/expansion': () =>
    svg(
      173,
      54,
      `<defs><linearGradient id="g" x2="0" y2="1"><stop stop-color="#fff8ea"/><stop offset="1" stop-color="#ffefcf"/></linearGradient></defs><rect width="173" height="54" fill="url(#g)"/>`,
    ),
  'gene-card/new': () =>
    svg(
      32,
      22,
      `<rect x="1" y="2" width="28" height="18" rx="9" fill="#ff3b30"/>${words(15, 15, 10, '新')}`,
    ),
  'gene-card/lock': () =>
    svg(
      90,
      81,
      `<rect width="90" height="81" fill="#3a4460"/><circle cx="45" cy="40" r="21" fill="#fff" opacity=".12"/>${symbol('lock-simple', 33, 27, 24, '#fff', 0.85)}`,
    ),
};
