import { Hono } from 'hono';
import { clansmenOf } from '../data/ancestry/clansmen';
import {
  homelands,
  type Line,
  maternalLineOf,
  paternalLineOf,
  paternalLines,
} from '../data/ancestry/lines';
import type { Person } from '../data/persons';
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
    const home = isOwn ? '（你）' : `<br><small>${homelands[side][branch]}</small>`;
    return `<li style="padding:6px 0;color:${isOwn ? '#007aff' : '#606062'};font-weight:${isOwn ? 600 : 400}">${branch}${home}</li>`;
  });
  return `<p style="font-size:20px;font-weight:600;color:#28282a">你属于${side}单倍群 ${name}</p>
    <p>单倍群是同一位祖先传下的一支人。这一支的祖先生活在约 ${years.toLocaleString('zh-CN')} 年前。</p>${card(story)}
    <h2>从最早的祖先到你</h2><ol style="margin:0;padding-left:24px">${steps.join('')}</ol>
    <h2>这意味着什么</h2><p>${side === '父系' ? '父系由父亲传给儿子' : '母系由母亲传给孩子'}，只是你众多祖先中的一条线，与健康无关。</p>`;
};

/** The branches that a man's clansmen belong to. A tap on a branch lists its clansmen. */
const drawClan = (person: Person) => {
  const list = clansmenOf(person);
  const own = paternalLineOf(person).name;
  const branches = paternalLines
    .map((line) => ({
      ...line,
      count: list.filter(({ haplogroup }) => haplogroup === line.name).length,
    }))
    .filter(({ count }) => count > 0)
    .sort((one, other) => Number(other.name === own) - Number(one.name === own));
  const rows = branches.map(
    ({ name, path, years, count }) =>
      `<button onclick="kelpaBridge.callHandler('gotoGeneOrigin', { haplogroup: '${name}' })" style="display:block;width:100%;margin:12px 0;padding:16px;border:0;border-radius:12px;background:${name === own ? '#e6f2ff' : '#f3f3f5'};font:inherit;text-align:left">
        <b style="color:#28282a">${name}${name === own ? '（你的支系）' : ''}</b><br><small>${path.slice(-4, -1).join(' › ')}<br>约 ${years.toLocaleString('zh-CN')} 年前形成，${count} 位宗亲</small></button>`,
  );
  return `<p>每一支都由一位祖先传下。点开一支，看看其中有谁。</p>${rows.join('')}`;
};

const drawMeeting = (person: Person) =>
  `<p>你们的父系在同一支上相遇：</p>${card(`<b>${paternalLineOf(person).name}</b><br>${paternalLineOf(person).story}`)}
  <p>从这位祖先开始，你们的家族各自向下延续。</p>`;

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
  for (const [path, title, drawPage] of [
    ['my-origin', '宗亲树', drawClan],
    ['common-origin', '关系分化树', drawMeeting],
  ] as const) {
    pages.get(`/report/gene-origin/${path}`, (c) => {
      const kit = world.kits.find(({ barcode }) => barcode === c.req.query('app_barcode'));
      const person = world.persons.find(({ id }) => id === kit?.personId);
      return c.html(webPage(title, person ? drawPage(person) : '<p>请从宗亲列表重新进入。</p>'));
    });
  }
  pages.get('/report/gene-origin/sponsor', (c) =>
    c.html(
      webPage(
        '赞助深度检测',
        '<p>对方同意后，检测费用由你承担，结果只属于他本人。</p><p>我们已把你的心意转告给他。</p>',
      ),
    ),
  );
  pages.get('/ancestry/consult', (c) =>
    c.html(
      webPage('祖源咨询', '<p>把族谱、籍贯和你的疑问告诉祖源顾问，预约一次 30 分钟的电话。</p>'),
    ),
  );
  return pages;
};
