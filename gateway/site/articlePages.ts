import { articles } from '../data/articles';
import { commodities, friendOrder, friendPrice } from '../data/commodities';
import type { Topic } from '../data/pictures';
import type { ProductName } from '../data/products';
import { guides } from '../data/research';
import { tips } from '../data/tips';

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

const scene = (topic: Topic | `product-${ProductName}`) =>
  `<img class="scene" alt="" src="/pictures/photo/${topic}.svg">`;

const textOf = (paragraphs: string[]) =>
  `<div class="text">${paragraphs.map((words) => `<p>${words}</p>`).join('')}</div>`;

/** An article of the home. */
export const drawArticle = (id: string) => {
  const article = [...articles, ...guides, ...Object.values(tips).flat()].find(
    (one) => one.id === id,
  );
  if (!article) return { title: '文章已下架', body: '<p>去首页看看别的内容吧。</p>' };
  const { title, from, topic, paragraphs } = article;
  return { title, body: `${style}<p class="from">${from}</p>${scene(topic)}${textOf(paragraphs)}` };
};

const activity = (title: string, topic: Parameters<typeof scene>[0], ...paragraphs: string[]) => ({
  title,
  body: style + scene(topic) + textOf(paragraphs),
});

/** Opens a screen of the app. */
const wayInto = (route: string, text: string) =>
  `<a href="#" onclick="kelpaBridge.callHandler('handleUri', { uri: 'kl://dl/${route}' }); return false" style="display:block;padding:10px;border-radius:8px;background:#007aff;color:#fff;text-align:center;text-decoration:none">${text}</a>`;

/** Where the home's banners and entries lead. */
export const activityPages = {
  '/activity/report-update': activity(
    '你的报告新增了 6 个项目',
    'report',
    '睡眠深度：和多数人相比，你的深睡时间是长是短。',
    '晒黑倾向：同样的阳光下，皮肤更容易晒黑还是晒红。',
    '另外还有早起倾向、记忆力、压力恢复和冒险倾向。它们来自你已经保存的数据，无需重新采样。',
    wayInto('report/home', '查看报告'),
  ),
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
  '/ancestry/project/sleep/discuss-detail': activity(
    '睡眠与基因',
    'sleep',
    '你：换了遮光窗帘以后，我能多睡半小时。',
    '研究组：谢谢你的补充，我们会在下一期问卷里加上睡眠环境。',
  ),
  '/report/ancestry/family/lin': activity(
    '长乐林氏',
    'album',
    '14 位家族成员，最早的记录是 1936 年修订的族谱。',
    '最近加入：林致和。',
  ),
  '/ancestry/story/introduction': activity(
    '家谱匹配已暂停',
    'village',
    '已经找到的线索会为你保留。恢复以后，我们会在消息中心告诉你。',
  ),
  '/webview/fission': activity(
    '邀请家人测祖源',
    'village',
    '家人通过你的邀请完成检测，你们各得一份祖源报告。',
    wayInto('buy/fission-share?activitySource=ancestry-gift', '生成邀请海报'),
  ),
  '/webview/crowdfunding': activity(
    '“林氏寻根”家谱计划',
    'album',
    '把散落各地的族谱和基因连在一起，帮林氏族人找到来处。',
    '已有 1286 人支持，你是其中一位。',
    wayInto('buy/crowdfunding-share?activitySource=lin-genealogy', '领取支持证书'),
  ),
  '/webview/interlocution/familystory': activity(
    '一家人的故事',
    'family',
    '父母的结果能说明你的变异从哪里来，兄弟姐妹的结果能说明谁也需要留意。',
    '每个人都自己决定给谁看，随时可以收回。',
  ),
  '/webview/interlocution/qualification': activity(
    '检测结果值得信赖吗？',
    'laboratory',
    '样本在我们自己的实验室检测，每一份都经过两次质控，不合格的会免费重测。',
    '每一项结果都写明依据的研究和证据等级。',
  ),
  '/webview/interlocution/privacy': activity(
    '你的隐私数据如何得到保障？',
    'reading',
    '姓名与基因数据分开保存，传输和存储都经过加密。',
    '没有你的同意，数据不会交给任何人。你也可以随时要求删除数据、销毁样本。',
  ),
  '/webview/example/disease': activity(
    '我会不会得和家人一样的病？',
    'doctor',
    '示例：这位检测人携带与 2 型糖尿病有关的几个位点，风险是同龄人的 1.3 倍。',
    '报告会说明哪些风险可以靠生活方式降低，以及什么时候该做检查。',
  ),
  '/webview/example/drug': activity(
    '哪些药对我更有效？',
    'medicine',
    '示例：这位检测人代谢氯吡格雷较慢，同样的剂量效果会弱一些。',
    '把这一页给医生看，由医生决定是否换药。',
  ),
  '/webview/example/nutrition': activity(
    '我该多补充哪些营养？',
    'meal',
    '示例：这位检测人对叶酸的需求较高，报告列出了 12 种常见的食物来源。',
  ),
  '/webview/example/parentage': activity(
    '林家：从闽江口到青藏高原',
    'routes',
    '示例：林家两兄弟的父系来自闽江口，母系却有来自高原的祖先。',
    '父系和母系各有一条路，它们在你身上相遇。',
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

/** The price of a product, and the button that buys it. */
const offer = ({ id, price }: { id: string; price: number }, action: string) => {
  const order = { orderId: `${id}-1`, payType: 'alipay', orderType: 'normal', extras: {} };
  return `<p class="price"><small>¥</small> ${price}</p>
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
    '解锁报告的全部项目',
    'report',
    '新增 42 个项目，包括睡眠情绪、音乐天赋和运动恢复。',
    '沿用已保存的样本，无需重新采样。约三周后，新结果会直接出现在你的报告里。',
  );
  return { title, body: body + upgradeOffer() };
};

/** Tells users without a product what it would bring. */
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
export const drawOrder = (idOrTag: string, channel?: string) => {
  const found = findCommodity(idOrTag) ?? commodities[0];
  const isForFriends = `/buy/${found.commodityTag}/order?channel=${channel}` === friendOrder;
  const commodity = isForFriends ? { ...found, price: friendPrice } : found;
  const { name, product, commodityTag } = commodity;
  const { title, body } = activity(
    name,
    `product-${product}`,
    /_x$|reuse/.test(commodityTag)
      ? '无需重新采样，实验室会使用你上次保存的样本。下单后约三周可以看到报告。'
      : '下单后两天内寄出采样盒。样本寄回实验室后，约三周可以看到报告。',
  );
  return { title, body: body + offer(commodity, '立即购买') };
};
