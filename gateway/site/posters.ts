import type { Topic } from '../data/pictures';
import { drawScene } from './scenes';

const font = 'font-family="PingFang SC, Noto Sans CJK SC, sans-serif"';

/** Leaves room for the owner's name at the top and for a code at the lower right. */
const poster =
  (topic: Topic, [from, to]: [string, string], title: string, text: string) =>
  () => {
    const lines = (y: number, size: number, weight: number, words: string, opacity = 1) =>
      words
        .split('\n')
        .map(
          (line, index) =>
            `<text x="20" y="${y + index * size * 1.42}" font-size="${size}" font-weight="${weight}" opacity="${opacity}">${line}</text>`,
        )
        .join('');
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 295 525" width="885" height="1575">
  <defs><linearGradient id="ground" x2="0.6" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
  <clipPath id="frame"><rect x="20" y="200" width="255" height="230" rx="18"/></clipPath></defs>
  <rect width="295" height="525" fill="url(#ground)"/>
  <g fill="#fff"><circle cx="280" cy="96" r="92" opacity=".08"/><circle cx="280" cy="96" r="58" opacity=".08"/><circle cx="10" cy="470" r="80" opacity=".06"/></g>
  <g fill="#fff" ${font}>${lines(98, 29, 700, title)}${lines(180, 12, 400, text, 0.9)}
  <text x="20" y="481" font-size="15" font-weight="700">Kelpa</text><text x="20" y="500" font-size="11" opacity=".85">扫码，看看基因怎么说</text></g>
  <g clip-path="url(#frame)"><g transform="translate(-25 192) scale(0.508)">${drawScene('photo', topic)}</g></g></svg>`;
  };

/** What becomes of the first cards of a new report when somebody shares them. */
export const posters: Record<string, () => string> = {
  'poster/health': poster(
    'heart',
    ['#e0606f', '#9c3350'],
    '读懂身体\n的提醒',
    '早一点知道，就早一点照顾自己',
  ),
  'poster/traits': poster(
    'runner',
    ['#3f9a72', '#1c5f56'],
    '有些事\n与生俱来',
    '味觉、睡眠、运动，都有基因的影子',
  ),
  'poster/origin': poster(
    'routes',
    ['#d98a34', '#8c4a1e'],
    '祖先走过\n的路',
    '几万年的迁徙，写在我的基因里',
  ),
};
