import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const folder = join(__dirname, '../../node_modules/@phosphor-icons/core/assets');

/**
 * The inner shapes of an icon, on a square of 256; `lines/` before its name gives its outline,
 * `soft/` the outline on a light ground.
 */
const glyph = (name: string) => {
  const [, style = '', shape] = /^(lines\/|soft\/)?([a-z-]+)$/.exec(name) ?? [];
  const files: Record<string, string> = {
    '': `fill/${shape}-fill.svg`,
    'lines/': `regular/${shape}.svg`,
    'soft/': `duotone/${shape}-duotone.svg`,
  };
  const file = join(folder, files[style]);
  if (!shape || !existsSync(file)) return undefined;
  return readFileSync(file, 'utf8').replace(/^<svg[^>]*>|<\/svg>$/g, '');
};

export const symbol = (
  name: string,
  x: number,
  y: number,
  size: number,
  color: string,
  opacity = 1,
) =>
  `<g transform="translate(${x} ${y}) scale(${size / 256})" fill="${color}" opacity="${opacity}">${glyph(name) ?? glyph('dna')}</g>`;

/** What stands for each product on its icon and on its package. */
export const productGlyphs: Record<string, string> = {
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

/** What stands for the groups of a report's items. */
export const groupGlyphs: Record<string, string> = {
  代谢与内分泌: 'scales',
  心脑血管: 'heartbeat',
  消化: 'bowl-food',
  免疫与皮肤: 'shield',
  神经与感官: 'brain',
  血液: 'drop',
  代谢: 'flame',
  听力与视力: 'ear',
  神经与肌肉: 'barbell',
  罕见病: 'dna',
  外貌: 'smiley',
  体质: 'person-simple-run',
  感知: 'hand-palm',
  行为: 'moon-stars',
  维生素: 'orange-slice',
  矿物质: 'cube',
  其他: 'fish',
  心血管用药: 'heartbeat',
  镇痛与抗炎: 'bandaids',
  精神与神经: 'brain',
  抗感染: 'virus',
  常见肿瘤: 'shield-plus',
  力量与耐力: 'barbell',
  减脂效果: 'flame',
  营养代谢: 'bowl-food',
  运动损伤: 'bandaids',
  运动积极性: 'smiley',
  恢复能力: 'moon-stars',
  减肥方案: 'scales',
  力量训练: 'barbell',
  耐力训练: 'person-simple-run',
  运动前: 'bowl-food',
  运动后: 'drop',
  孕早期: 'egg',
  孕中期: 'flower',
  孕晚期: 'baby',
  抗氧化: 'shield-check',
  防晒美白: 'sun',
  紧致抗皱: 'sparkle',
  补水保湿: 'drop',
  舒缓敏感: 'leaf',
  祛痘控油: 'hand-soap',
  护肤方案: 'flower-lotus',
  '维生素 C': 'orange',
  '辅酶 Q10': 'shield-check',
  肌肽: 'atom',
  烟酰胺: 'sparkle',
  氧化锌: 'sun',
  视黄醇: 'moon-stars',
  '棕榈酰五肽-4': 'link-simple',
  透明质酸: 'drop',
  神经酰胺: 'wall',
  积雪草提取物: 'leaf',
  泛醇: 'flower',
  水杨酸: 'flask',
  壬二酸: 'grains',
};
