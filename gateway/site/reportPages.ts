import { Hono } from 'hono';
import { cancers } from '../data/report/cancers';
import { carriers } from '../data/report/carriers';
import { carrierAdvice } from '../data/report/carriers/carrier';
import { diseases } from '../data/report/diseaseRisks';
import { drugRecord } from '../data/report/drugRecord';
import { geneFunctions } from '../data/report/genes';
import type { ReportItem, ReportModule } from '../data/report/items';
import { markRead, stateOf } from '../data/report/lists';
import { nutrientRecord } from '../data/report/nutrientRecord';
import { nutrients } from '../data/report/nutrients';
import { findItem, nutrientOf, resultOf, type Tone, traitOutcome } from '../data/report/results';
import { skinItems } from '../data/report/skin/items';
import { sportItems } from '../data/report/sport';
import { traits } from '../data/report/traits';
import type { World } from '../world';
import { upgradeOffer } from './articlePages';
import { webPage } from './page';

type Explanation = [meaning: string, next: string];

const colors: Record<Tone, string> = {
  raised: '#f55351',
  slight: '#feae1a',
  average: '#4081d4',
  low: '#92c857',
  plain: '#4081d4',
};

/** What a result means to this person, and what can be done with it. */
const explain: Record<ReportModule, (barcode: string, item: ReportItem) => Explanation> = {
  disease: (_, { name }) => [diseases[name].description, `${diseases[name].advice}。`],
  inherit: (barcode, item) => [
    carriers[item.name]?.description ??
      '携带一个变异通常不影响自己的健康，但可能传给孩子。父母双方携带同一基因的变异时，孩子才可能患病。',
    resultOf(barcode, item).variants
      ? carrierAdvice
      : '在检测的位点上没有发现变异，携带的可能很低，但不能完全排除。家族中有人患病时，请咨询遗传医生。',
  ],
  cancer: (_, { name }) => [
    `${cancers[name].description}没有检测到变异，不代表不会患病。`,
    '按年龄定期体检；家族中有多人患病时，请咨询遗传医生。',
  ],
  trait: (barcode, item) => {
    const { description, outcomes } = traits[item.name];
    const [, , meaning, advice] = outcomes[traitOutcome(barcode, item)];
    return [
      `${meaning}</p><p>${description}`,
      advice ?? '基因只说明一种倾向，结果与你的感受不同也很正常。和家人比一比，看看它来自谁。',
    ];
  },
  nutrition: (barcode, item) => {
    const { description, foods } = nutrients[item.name];
    return [
      `${nutrientRecord(barcode, item).result}</p><p>${description}`,
      `先从日常饮食补充，例如${foods}。服用补充剂之前，请先咨询医生。`,
    ];
  },
  pregnancy: (barcode, item) => explain.nutrition(barcode, nutrientOf(item)),
  drug: (barcode, item) => {
    const { result, suggest, description } = drugRecord(barcode, item);
    return [`${result}</p><p>${description}`, suggest];
  },
  fitness: (_, { name }) => [
    sportItems[name].description,
    sportItems[name].tips.map(([tip, text]) => `<b>${tip}</b> ${text}`).join('</p><p>') ||
      '循序渐进，留出恢复的时间。',
  ],
  skin_scene: (_, { name }) => [
    `${skinItems[name].places.map(({ gene }) => `<b>${gene}</b> ${geneFunctions[gene]}`).join('</p><p>')}</p><p>基因只说明皮肤的一种倾向，日晒、作息和护理的影响同样大。`,
    '在「皮肤管理」中查看适合你的护肤成分。皮肤反复不适时，请到皮肤科就诊。',
  ],
};

const drawItem = (item: ReportItem, barcode: string) => {
  const { text, tone } = resultOf(barcode, item);
  const [meaning, next] = explain[item.module](barcode, item);
  return `<div style="padding:16px;border-radius:12px;background:${colors[tone]}1a;border-left:4px solid ${colors[tone]}">
      <small>检测结果</small><div style="font-size:20px;font-weight:600;color:#28282a">${text}</div></div>
    <h2>这意味着什么</h2><p>${meaning}</p><h2>接下来可以做什么</h2><p>${next}</p>`;
};

const lockedItem = `<p>升级后，你会看到自己的检测结果、相关的基因位点和生活建议。已保存的样本可以直接使用，无需重新采样。</p>${upgradeOffer()}`;

const retestedItem = `<p>受基因检测技术的限制，这个项目这次没有得出结果，并不表示正常或异常。我们正在补测，无需重新采样，完成后会通知你。</p>`;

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
