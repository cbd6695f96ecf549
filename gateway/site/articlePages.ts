import { articles } from '../data/articles';
import { commodities } from '../data/commodities';
import type { Topic } from '../data/pictures';

const style = `
<style>
  .scene { display: block; width: 100%; margin: 0 0 20px; border-radius: 12px }
  .text p { margin: 0 0 16px }
  .price { color: #28282a; font-size: 28px; font-weight: 600; line-height: 36px }
  .price small { color: inherit; font-size: 16px }
  .buy { width: 100%; height: 44px; margin: 12px 0; border: 0; border-radius: 8px; color: #fff;
    background: #007aff; font: inherit; font-weight: 600 }
  .promise { color: #747476; font-size: 14px }
  .from { margin: -8px 0 20px; color: #747476; font-size: 14px }
</style>`;

const scene = (topic: Topic) => `<img class="scene" alt="" src="/pictures/photo/${topic}.svg">`;

const textOf = (paragraphs: string[]) =>
  `<div class="text">${paragraphs.map((words) => `<p>${words}</p>`).join('')}</div>`;

/** An article of the home. */
export const drawArticle = (id: string) => {
  const article = articles.find((one) => one.id === id);
  if (!article) return { title: '文章已下架', body: '<p>去首页看看别的内容吧。</p>' };
  const { title, from, topic, paragraphs } = article;
  return { title, body: `${style}<p class="from">${from}</p>${scene(topic)}${textOf(paragraphs)}` };
};

const activity = (title: string, topic: Topic, ...paragraphs: string[]) => ({
  title,
  body: style + scene(topic) + textOf(paragraphs),
});

/** Where the home's banners and entries lead. */
export const activityPages = {
  '/activity/family': activity(
    '家人一起检测',
    'family',
    '两位以上家人同时检测，每人减免 200 元。',
    '结果只有本人同意后，才会与家人共享。',
  ),
  '/activity/balance': activity('我的返现', 'gift', '你有 50 元返现，可以提现或在下次购买时抵扣。'),
  '/activity/anniversary': activity(
    '十周年庆典',
    'gift',
    '感谢十年来一起探索的每一个家庭。',
    '领取纪念卡片后，可以参加每周五晚的抽奖。',
  ),
  '/activity/anniversary_10_lottery': activity(
    '周年抽奖',
    'gift',
    '你已领取纪念卡片，本周的抽奖自动为你报名。',
    '每周五晚八点开奖，结果会发到消息中心。',
  ),
  '/webview/fission': activity(
    '邀请家人测祖源',
    'village',
    '家人通过你的邀请完成检测，你们各得一份祖源报告。',
  ),
  '/webview/consultant/health': activity(
    '遗传咨询',
    'doctor',
    '把你关心的结果告诉遗传咨询师，预约一次 30 分钟的电话。',
    '咨询师只会看到你选择分享的项目。',
  ),
  '/buy/order-success': activity(
    '下单成功',
    'parcel',
    '支付结果确认后，我们会尽快寄出采样盒。',
    '到货前，可以先看看怎样采样。',
  ),
  '/webview/accelerate/success': activity(
    '已为你加速',
    'laboratory',
    '支付结果确认后，实验室会优先处理这份样本。',
  ),
};

/** What something costs, and the way to have it. */
const offer = ({ id, price }: { id: string; price: number }, action: string) => {
  const order = { orderId: `${id}-1`, payType: 'alipay', orderType: 'normal', extras: {} };
  return `<p class="price"><small>¥</small> ${price / 100}</p>
    <button class="buy" onclick='kelpaBridge.callHandler("payOrder", ${JSON.stringify(order)})'>${action}</button>
    <p class="promise">付款后可以随时查看进度，开始检测之前可以全额退款。</p>`;
};

const findCommodity = (idOrTag: string) =>
  commodities.find(({ id, commodityTag }) => [id, commodityTag].includes(idOrTag));

/** Ends the pages of what a report doesn't contain yet. */
export const upgradeOffer = () => {
  const upgrade = findCommodity('std_v5_reuse_sample');
  return upgrade ? style + offer(upgrade, '立即升级') : '';
};

export const drawUpgrade = () => {
  const { title, body } = activity(
    '升级到基因检测 5',
    'report',
    '新增 42 个项目，包括睡眠情绪、音乐天赋和运动恢复。',
    '沿用已保存的样本，无需重新采样。约三周后，新结果会直接出现在你的报告里。',
  );
  return { title, body: body + upgradeOffer() };
};

/** Tells somebody without it what a product would bring. */
export const drawOffer = (tag: string | undefined) =>
  tag === 'ances_v5'
    ? activity(
        '你从哪里来？',
        'routes',
        '祖先走过的路，写在你的基因里：你与哪些民族最接近，父系和母系从哪里出发，又有哪些人和你有共同的祖先。',
        '如果你保存过样本，就不用重新采样，约三周后可以看到报告。',
        '<a href="/buy/ances_v5/order" style="display:block;padding:10px;border-radius:8px;background:#007aff;color:#fff;text-align:center;text-decoration:none">了解祖源检测</a>',
      )
    : drawOrder(tag ?? '');

/** The order of one commodity, by id or tag. */
export const drawOrder = (idOrTag: string) => {
  const found = findCommodity(idOrTag);
  const commodity = found ?? { id: 'c5000', name: '基因检测 5', price: 99900 };
  const { title, body } = activity(
    commodity.name,
    found ? 'laboratory' : 'kit',
    found
      ? '无需重新采样，实验室会使用你上次保存的样本。下单后约三周可以看到报告。'
      : '一次采样，了解健康风险、营养、运动与祖源等 500 多项结果。',
  );
  return { title, body: body + offer(commodity, '立即购买') };
};
