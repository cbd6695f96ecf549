import { Hono } from 'hono';
import { type Line, maternalLineOf, paternalLineOf } from '../data/ancestry/lines';
import { descentOf } from '../data/report/descent';
import type { World } from '../world';
import { webPage } from './page';

const card = (body: string) =>
  `<div style="margin:12px 0;padding:16px;border-radius:12px;background:#f3f3f5">${body}</div>`;

const drawComposition = (barcode: string) => {
  const [{ list: peoples }, { list: abroad }] = descentOf(barcode);
  const all = [...peoples, ...abroad];
  const rows = all.map(
    ({ name, color, percentage }) =>
      `<div style="display:flex;justify-content:space-between;margin-top:16px;color:#28282a"><span>${name}</span><span>${percentage}%</span></div>
      <div style="height:8px;margin-top:6px;border-radius:4px;background:#f3f3f5"><div style="width:${Math.max(2, percentage)}%;height:8px;border-radius:4px;background:${color}"></div></div>`,
  );
  return `<p style="font-size:20px;font-weight:600;color:#28282a">你的祖先大多来自${peoples[0].name}</p>${rows.join('')}
    <h2>这些比例从哪里来</h2><p>我们把你的基因组与已知来源的人群逐段比较，看每一段与谁最像。参考人群增加时，比例会有小的变化。</p>`;
};

const drawLine = ({ name, path, years, story }: Line, side: '父系' | '母系') => {
  const steps = path.map((branch, index) => {
    const isOwn = index === path.length - 1;
    return `<li style="padding:6px 0;color:${isOwn ? '#007aff' : '#606062'};font-weight:${isOwn ? 600 : 400}">${branch}${isOwn ? '（你）' : ''}</li>`;
  });
  return `<p style="font-size:20px;font-weight:600;color:#28282a">你属于${side}单倍群 ${name}</p>
    <p>它的第一位祖先生活在约 ${years.toLocaleString('zh-CN')} 年前。</p>${card(story)}
    <h2>从最早的祖先到你</h2><ol style="margin:0;padding-left:24px">${steps.join('')}</ol>
    <h2>这意味着什么</h2><p>${side === '父系' ? '父系由父亲传给儿子' : '母系由母亲传给孩子'}，只是你众多祖先中的一条线，与健康无关。</p>`;
};

/** The pages of the ancestry report. */
export const ancestryPages = (world: World) => {
  const pages = new Hono();
  pages.get('/report/ancestry/:page', (c) => {
    const barcode = c.req.query('detection_barcode') || c.req.query('app_barcode') || '';
    const kit = world.kits.find((one) => one.barcode === barcode);
    const person = world.persons.find(({ id }) => id === kit?.personId);
    if (!person) return c.html(webPage('没有这份报告', '<p>请从祖源首页重新进入。</p>'));
    switch (c.req.param('page')) {
      case 'composition':
        return c.html(webPage('祖源成分', drawComposition(barcode)));
      case 'maternal':
        return c.html(webPage('母系祖源', drawLine(maternalLineOf(person), '母系')));
      case 'origin-trace':
        return c.html(webPage('父系祖源', drawLine(paternalLineOf(person), '父系')));
      default:
        return c.html(webPage('没有这个页面', '<p>它可能已经移到别处。</p>'));
    }
  });
  return pages;
};
