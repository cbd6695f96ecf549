import { gatewayAddress, picture, scene } from './pictures';
import { planQuestions } from './report/weightLoss/questions';

const upgradePicture = (name: string) => picture(`upgrade/${name}`);

/** Product profiles that the installed app does not know yet. */
const comingProduct = (productId: string, tabName: string, tabOrder: number, module: string) => ({
  productId,
  capabilities: ['barcode-switchable', 'authorize-required', 'research-agree', 'electronic-report'],
  attributes: {
    tabKey: module,
    tabName,
    tabOrder,
    reportHomeComponent: 'general',
    reportRoute: `/report/${module.toLowerCase()}/overview`,
    reportListApi: 'getUniformityListByType',
    reportListUniformityType: module,
    reportModule: module,
    barcodePriority: 999,
    detectionGroupField: 'id',
  },
});

/** A module of the forum with its tags, the hot ones marked. */
const forumModule = (category: string, categoryName: string, tags: [string, string, 'hot'?][]) => ({
  category,
  categoryName,
  tags: tags.map(([tag, tagName, hot]) => ({ tag, tagName, hot: !!hot })),
});

/** Description configurations that the app reads at its start and around the account. */
export const descriptions: Record<string, unknown> = {
  GENE_RELATION_PRIVACY_TIPS:
    '亲属看到的姓名和籍贯地由你决定，可以随时在「我的 - 管理检测人 - 寻亲设置」中修改或关闭。',
  'GENERELATION_Q&A': `<h3>什么是基因亲属？</h3><p>与你共有一段或多段相同 DNA 的人。片段越长，共同的祖先离你们越近。</p>
    <h3>为什么家人不在列表里？</h3><p>只有双方都开启了「基因寻亲」，才会出现在彼此的列表里。</p>
    <h3>对方能看到我的什么？</h3><p>姓名、籍贯地和你写下的家族故事。你可以随时隐藏它们，或者关闭服务。</p>
    <h3>结果和我知道的不一样怎么办？</h3><p>亲缘关系是推测，不是鉴定。请先与家人平静地谈一谈，也可以咨询我们的祖源顾问。</p>`,
  NO_TREE_CHAT_CONTENT:
    '你好，我们在 Kelpa 上匹配为[relationGrades]。我正在整理家族树，你愿意也创建一棵，一起找找共同的祖先吗？',
  SECRET_TREE_CHAT_CONTENT: '你好，我们在 Kelpa 上匹配为[relationGrades]，可以看看你的家族树吗？',
  COMMUNITY_CATEGORY: [
    forumModule('family_area', '家族讨论', [
      ['family_discuss', '家族讨论'],
      ['genealogy', '家谱', 'hot'],
      ['family_story', '家族故事', 'hot'],
      ['family_other', '其他'],
    ]),
    forumModule('clan_relation', '祖源寻宗', [
      ['newcomer', '新人报到', 'hot'],
      ['haplogroup', '单倍群'],
      ['clan_search', '寻找宗亲'],
    ]),
    forumModule('gene_relation', '基因寻亲', [
      ['found', '找到亲人', 'hot'],
      ['experience', '经验'],
      ['gene_question', '结果疑问'],
    ]),
    forumModule('feedback_suggestion', '反馈意见', [
      ['suggestion', '功能建议'],
      ['problem', '使用问题'],
    ]),
  ],
  TAB_STACK_CONFIG: [
    {
      name: 'buyStack',
      icon: picture('tab/store'),
      selectedIcon: picture('tab/store-selected'),
    },
  ],
  UPGRADE_ENTRY_IMAGES: {
    upgrade_nav_icon: upgradePicture('nav-icon'),
    upgrade_button_unlock: upgradePicture('button-unlock'),
    upgrade_item_icon: upgradePicture('item-icon'),
    upgrade_item_bg: upgradePicture('item-background'),
    new_badge: upgradePicture('badge-new'),
    badge: { UPGRADE: upgradePicture('badge-upgrade'), RENEW: upgradePicture('badge-renew') },
    progress_ad_bar: { UPGRADE: upgradePicture('bar-upgrade'), RENEW: upgradePicture('bar-renew') },
    store_ad_bar: { UPGRADE: upgradePicture('bar-upgrade'), RENEW: upgradePicture('bar-renew') },
  },
  PRODUCTS_V_MAP: {
    CVD: 'cvd_x',
    NGS: 'ngs_x',
    diabetes: 'diabetes_reuse_sample',
    std_v4: 'std_v4_reuse_sample',
    std_v5: 'std_v5_reuse_sample',
    y_full: 'y_full_reuse_sample',
  },
  PRODUCT_CAPABILITY_CONFIG: [
    comingProduct('202601', '糖尿病检测', 10, 'DIABETES'),
    comingProduct('202602', '全基因组检测', 11, 'WGS'),
  ],
  REPORT_HOME_BANNER_LIST: {
    title: '',
    list: [
      {
        key: 'READING',
        name: '怎样读懂你的报告',
        icon: picture('category/reading'),
        background: ['#f1f7ff', '#e3f0ff'],
        route: `${gatewayAddress}/feed/detail/a101`,
        tracingPurpose: '报告阅读指南',
      },
    ],
  },
  HEALTH_HOME_CONSULTANT_ENTRY_CONDITION: { includes: ['201573'], excludes: ['201580'] },
  SENTRY_CAPTURE_MIN_VERSION: '4040000',
  LABORATORY_PROCESS: {
    name: '实验室是怎么检测的？',
    content:
      '<p>样本签收后，实验室先检查细胞量与 DNA 浓度，再进行提取、扩增与上机检测。</p><p>数据经过两轮质控后生成报告，全程大约需要 4 周。</p>',
  },
  AUC: {
    name: 'AUC 是什么意思？',
    content:
      '<p>AUC 表示模型把两种人正确分开的能力，0.5 相当于猜硬币，1 表示每次都对。</p><p>参与问卷的人越多，预测就越可靠。</p>',
  },
  QUESTIONNAIRE_PROCESS_DESP: {
    name: '研究流程',
    content: '填写问卷 → 汇总匿名数据 → 发现基因与习惯的关联 → 更新你的报告',
  },
  RESEARCH_ICD_SEARCH_DESC: {
    name: '搜索疾病',
    content: '<p>请输入医生诊断过的疾病名称，例如“高血压”。找不到时可以手动添加。</p>',
  },
  RESEARCH_ALLERGENS_SEARCH_DESC: {
    name: '搜索过敏物质',
    content: '<p>请输入让你过敏的物质，例如“花粉”“虾”。找不到时可以手动添加。</p>',
  },
  COLLECTION_EXAMPLE: {
    img: scene('kit'),
    video: `${gatewayAddress}/videos/collection.mp4`,
  },
  FITNESS_GUIDE_QUESTION_LIST: planQuestions,
  HOW_TO_GET_MY_MAC_RATIO: {
    name: '如何得出膳食盘',
    content:
      '<p>先由身高、体重、年龄和运动习惯算出每天消耗的能量，再减去达到目标所需的部分。</p><p>各类食物的比例参考中国居民膳食指南，并按你对碳水化合物、脂肪和蛋白质的代谢结果调整。</p>',
  },
  WHAT_IS_RM: {
    name: '什么是RM',
    content:
      '<p>RM 是能连续完成的最多次数。12RM 表示：选择一个重量，让你刚好能标准地完成 12 次，第 13 次就做不动了。</p>',
  },
  HOW_TO_GET_MY_INTAKE:
    '<p>每天的总热量乘以这一类食物在膳食盘中的比例，再按它平均每 100 克的热量换算成重量。</p><p>不必每餐都称，一周平均下来接近即可。</p>',
  GENETIC_COMPOSITION: {
    name: '成分是怎样匹配的？',
    content:
      '<p>每种皮肤问题都与几个基因位点有关。你在某个位点上携带变异时，我们会选出能弥补它的护肤成分。</p><p>浓度和用法因产品而异，请先在耳后试用三天。</p>',
  },
  HOW_TO_MATCH_SKIN: {
    name: '如何匹配护肤品',
    content:
      '<p>先由你的基因和肤质选出适合的成分，再在备案产品的成分表中查找，含量越高、刺激性越小的排在越前面。</p><p>我们不收取品牌的推广费用。</p>',
  },
  ANCESTRY_TOOL_SHARE_CHECK: [{ categoryId: 'family', skipShareCheck: true }],
  ANCESTRY_ANNUAL_CONFIG: { showModal: true, showEntry: true },
  COUPON_TEMPLATE_ID: 'family-200',
  GENE_ORIGIN_VIP_TIME: '限时开放至 2027 年 3 月 31 日',
  GENE_ORIGIN_PRIVACY_TIPS:
    '你的宗亲可以看到你的姓名、籍贯和父系遗传标记。可以在「管理检测人」中随时关闭。',
  EXPRESS_NOTICE: '节假日期间取件可能延迟，请保持手机畅通。',
  SERVICE_ENTER_TIPS_TEXT: '客服时间：每日 9:00 至 21:00',
  BIND_QUESTIONNAIRE_GUIDE_CONFIG: [
    {
      includes: ['201610', '201584'],
      excludes: ['201584'],
      questionnaireId: 'gut-habits',
      tips: '2 分钟问卷，让肠道报告更懂你',
      desc: '结合你的饮食与排便习惯，我们会在报告中给出更贴合的建议。问卷内容严格保密。',
    },
  ],
};
