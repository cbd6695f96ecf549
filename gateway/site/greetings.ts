import type { Topic } from '../data/pictures';
import { drawScene } from './scenes';

const words = (y: number, size: number, weight: number, color: string, lines: string) =>
  lines
    .split('\n')
    .map(
      (line, index) =>
        `<text x="195" y="${y + index * size * 1.5}" font-size="${size}" font-weight="${weight}" fill="${color}">${line}</text>`,
    )
    .join('');

/** A page of its own: words above a scene. Short screens cut off the top and the bottom. */
const greeting = (topic: Topic, ground: string, title: string, text: string) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 700" width="780" height="1400">
  <defs><linearGradient id="ground" x2="0" y2="1"><stop stop-color="${ground}"/><stop offset="1" stop-color="#fff"/></linearGradient>
  <clipPath id="frame"><rect x="67" y="262" width="256" height="256" rx="28"/></clipPath></defs>
  <rect width="390" height="700" fill="url(#ground)"/>
  <g text-anchor="middle" font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${words(156, 28, 600, '#28282a', title)}${words(200, 16, 400, '#606062', text)}</g>
  <g clip-path="url(#frame)"><g transform="translate(67 262) scale(0.533)">${drawScene('square', topic)}</g></g></svg>`;

/** What greets the reader of a new or an upgraded report. */
export const greetingPictures: Record<string, () => string> = {
  'greeting/first': greeting(
    'dna',
    '#dceaff',
    '你的基因报告来了',
    '30 亿个碱基里，写着你的身体\n从哪里来，又需要怎样的照顾',
  ),
  'greeting/health': greeting(
    'heart',
    '#ffe8ea',
    '先了解健康风险',
    '基因不是结论，而是提醒\n每一项都附有可以做到的建议',
  ),
  'greeting/traits': greeting(
    'runner',
    '#e6f6e2',
    '再认识独特的自己',
    '从味觉、睡眠到运动天赋\n看看哪些是与生俱来的',
  ),
  'greeting/origin': greeting(
    'routes',
    '#fdeeda',
    '也看看祖先走过的路',
    '他们的迁徙留在你的基因里\n在「祖源」中慢慢读',
  ),
  'greeting/last': greeting(
    'report',
    '#efe9ff',
    '准备好了吗？',
    '报告会随研究进展持续更新\n只有你和你分享的人能看到',
  ),
  'greeting/ancestry-1': greeting(
    'routes',
    '#fdeeda',
    '你从哪里来',
    '每个人的基因里\n都有一张祖先走过的地图',
  ),
  'greeting/ancestry-2': greeting(
    'village',
    '#e6f6e2',
    '父亲的父亲的父亲',
    'Y 染色体由父亲传给儿子\n几千年来几乎没有改变',
  ),
  'greeting/ancestry-3': greeting(
    'album',
    '#e3edff',
    '沿着它往回走',
    '看看你的父系祖先\n何时与别的家族分开',
  ),
  'greeting/upgrade': greeting(
    'report',
    '#fff0df',
    '报告升级成功',
    '新增 42 个检测项目\n已有的结果也按最新研究更新',
  ),
};
