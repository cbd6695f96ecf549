import type { Topic } from '../data/pictures';
import { drawScene } from './scenes';

const font = 'font-family="PingFang SC, Noto Sans CJK SC, sans-serif"';

interface Layout {
  height: number;
  /** Lower edge of the scene. */
  end: number;
  /** What stands at the foot, beside a code. */
  foot?: string;
}

const shared: Layout = { height: 525, end: 430, foot: '扫码，看看基因怎么说' };
/** The sender's name comes between the scene and the foot. */
const gift: Layout = { height: 483, end: 376, foot: '扫码领取你的祖源检测优惠' };
/** The app writes the price below. */
const offer: Layout = { height: 400, end: 380 };

/** Leaves room for the owner's name at the top and for a code at the lower right. */
const poster =
  (
    topic: Topic,
    [from, to]: [string, string],
    title: string,
    text: string,
    { height, end, foot }: Layout = shared,
  ) =>
  () => {
    const lines = (y: number, size: number, weight: number, words: string, opacity = 1) =>
      words
        .split('\n')
        .map(
          (line, index) =>
            `<text x="20" y="${y + index * size * 1.42}" font-size="${size}" font-weight="${weight}" opacity="${opacity}">${line}</text>`,
        )
        .join('');
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 295 ${height}" width="885" height="${height * 3}">
  <defs><linearGradient id="ground" x2="0.6" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
  <clipPath id="frame"><rect x="20" y="200" width="255" height="${end - 200}" rx="18"/></clipPath></defs>
  <rect width="295" height="${height}" fill="url(#ground)"/>
  <g fill="#fff"><circle cx="280" cy="96" r="92" opacity=".08"/><circle cx="280" cy="96" r="58" opacity=".08"/><circle cx="10" cy="${height - 55}" r="80" opacity=".06"/></g>
  <g fill="#fff" ${font}>${lines(98, 29, 700, title)}${lines(180, 12, 400, text, 0.9)}
  ${foot ? `<text x="20" y="${height - 44}" font-size="15" font-weight="700">Kelpa</text><text x="20" y="${height - 25}" font-size="11" opacity=".85">${foot}</text>` : ''}</g>
  <g clip-path="url(#frame)"><g transform="translate(-25 192) scale(0.508)">${drawScene('photo', topic)}</g></g></svg>`;
  };

/** The avatar, the name running down and a code are drawn over it by the app. */
const crowdfunding = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 303 496" width="909" height="1488">
  <defs><clipPath id="frame"><rect x="24" y="212" width="255" height="190" rx="10"/></clipPath></defs>
  <rect width="303" height="496" fill="#fbf4e6"/><rect x="10" y="10" width="283" height="476" rx="8" fill="none" stroke="#b98a4a" stroke-width="1.5"/>
  <rect x="174" y="40" width="40" height="158" rx="6" fill="#fff"/>
  <g ${font} fill="#5d3b16"><text x="28" y="66" font-size="22" font-weight="700">支持证书</text>
  <text x="28" y="98" font-size="12">感谢你支持</text><text x="28" y="118" font-size="12" font-weight="600">“林氏寻根”家谱计划</text>
  <text x="28" y="146" font-size="12">你的支持会让更多</text><text x="28" y="164" font-size="12">林氏族人找到来处。</text>
  <text x="92" y="448" font-size="14" font-weight="700">Kelpa</text><text x="92" y="466" font-size="11">扫码，看看这项计划</text></g>
  <g clip-path="url(#frame)"><g transform="translate(-20 206) scale(0.5)">${drawScene('photo', 'album')}</g></g></svg>`;

/** What customers send on. */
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
  'poster/price-family': poster(
    'family',
    ['#d98a34', '#9c4f1e'],
    '一家人\n一起测',
    '家人的结果，也是你的参考',
    offer,
  ),
  'poster/price-heart': poster(
    'heart',
    ['#e0606f', '#9c3350'],
    '早一点\n知道',
    '500 多项结果，附有能做到的建议',
    offer,
  ),
  'poster/price-routes': poster(
    'routes',
    ['#4a78c9', '#274a86'],
    '看看祖先\n走过的路',
    '一管唾液，几万年的迁徙',
    offer,
  ),
  'poster/price-runner': poster(
    'runner',
    ['#3f9a72', '#1c5f56'],
    '适合你的\n运动方式',
    '耐力、爆发力，看基因怎么说',
    offer,
  ),
  'poster/gift-village': poster(
    'village',
    ['#3f9a72', '#1c5f56'],
    '我们从\n哪里来',
    '和我一起，找到家族的来处',
    gift,
  ),
  'poster/gift-routes': poster(
    'routes',
    ['#4a78c9', '#274a86'],
    '祖先走过\n的路',
    '几万年的迁徙，写在我们的基因里',
    gift,
  ),
  'poster/gift-album': poster(
    'album',
    ['#b0713a', '#74441c'],
    '老照片\n之前的故事',
    '族谱断了的地方，基因还记得',
    gift,
  ),
  'poster/crowdfunding': crowdfunding,
};
