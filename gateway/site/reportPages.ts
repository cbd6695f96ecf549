import { Hono } from 'hono';
import { diseases } from '../data/report/diseaseRisks';
import type { ReportItem, ReportModule } from '../data/report/items';
import { markRead, stateOf } from '../data/report/lists';
import { findItem, resultOf, type Tone } from '../data/report/results';
import type { World } from '../world';
import { upgradeOffer } from './articlePages';
import { webPage } from './page';

/** What the results of a module say, and what can be done with them. */
const explanations: Partial<Record<ReportModule, [meaning: string, next: string]>> = {
  inherit: [
    '携带一个变异通常不影响自己的健康，但可能传给孩子。父母双方携带同一基因的变异时，孩子才可能患病。',
    '计划要孩子时，可以请伴侣也做检测，并咨询遗传医生。',
  ],
  cancer: [
    '遗传性肿瘤只占全部肿瘤的一小部分。没有检测到变异，不代表不会患病。',
    '按年龄定期体检；家族中有多人患病时，请咨询遗传医生。',
  ],
  trait: [
    '基因只说明一种倾向，习惯与环境同样重要。结果与你的感受不同，也很正常。',
    '和家人比一比，看看哪些特点来自谁。',
  ],
  nutrition: [
    '需求较高，说明你的身体吸收或利用这种营养素的效率可能偏低，并不表示已经缺乏。',
    '先从日常饮食补充；服用补充剂之前，请先检查血液中的含量。',
  ],
  drug: [
    '基因影响身体分解药物的快慢，也就影响合适的用量。',
    '不要自行增减药量。就诊时把这一结果告诉医生或药师。',
  ],
  fitness: [
    '结果来自与运动能力相关的基因，训练能带来的改变远大于基因的差别。',
    '循序渐进，留出恢复的时间。',
  ],
  skin_scene: [
    '基因只说明皮肤的一种倾向，日晒、作息和护理的影响同样大。',
    '在「皮肤管理」中查看适合你的护肤成分。皮肤反复不适时，请到皮肤科就诊。',
  ],
};

const colors: Record<Tone, string> = {
  raised: '#f55351',
  slight: '#feae1a',
  average: '#4081d4',
  low: '#92c857',
  plain: '#4081d4',
};

const enough: [string, string] = [
  '你的基因没有增加对这种营养素的需求，和多数人一样即可。',
  '保持均衡的饮食，一般不需要补充剂。',
];

const describe = (item: ReportItem, tone: Tone): [string, string] => {
  if (item.module === 'nutrition' && (tone === 'average' || tone === 'low')) return enough;
  const disease = item.module === 'disease' && diseases[item.name];
  if (disease) return [disease.description, `${disease.advice}。`];
  return explanations[item.module] ?? ['结果来自与该项目相关的基因。', '结果仅供参考。'];
};

const drawItem = (item: ReportItem, barcode: string) => {
  const { text, tone } = resultOf(barcode, item);
  const [meaning, next] = describe(item, tone);
  return `<div style="padding:16px;border-radius:12px;background:${colors[tone]}1a;border-left:4px solid ${colors[tone]}">
      <small>检测结果</small><div style="font-size:20px;font-weight:600;color:#28282a">${text}</div></div>
    <h2>这意味着什么</h2><p>${meaning}</p><h2>接下来可以做什么</h2><p>${next}</p>`;
};

const lockedItem = `<p>升级后，你会看到自己的检测结果、相关的基因位点和生活建议。已保存的样本可以直接使用，无需重新采样。</p>${upgradeOffer()}`;

const retestedItem = `<p>受基因检测技术的限制，该项目在本次检测中未检出。我们正在补测，无需重新采样，完成后会通知你。</p>`;

/** The pages of the items of second-generation reports; what was opened is no longer new. */
export const reportPages = (world: World) => {
  const pages = new Hono();
  pages.get('/report/:module/:kind{detail|lock-detail}/:id', (c) => {
    const { kind, id } = c.req.param();
    const item = findItem(id);
    if (!item) return c.html(webPage('没有这个项目', '<p>它可能已经合并到别的项目中。</p>'));
    if (kind === 'lock-detail') return c.html(webPage(item.name, lockedItem));
    const barcode = c.req.query('detection_barcode') || c.req.query('app_barcode') || '';
    markRead(world, barcode, id);
    if (stateOf(world, barcode, item).undetected === 1) {
      return c.html(webPage(item.name, retestedItem));
    }
    return c.html(webPage(item.name, drawItem(item, barcode)));
  });
  return pages;
};
