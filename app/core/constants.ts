import { device } from '@/platform/device';
import { screenMetrics } from './screenMetrics';
import { settings } from './settings';

const { hasNotch, statusBarHeight, bottomBarHeight } = device;
const touchBarHeight = Math.max(hasNotch ? 34 : 0, bottomBarHeight);
const { chatPlatform, hotline, staticHost } = settings;

const appStoreUrl = `${settings.appStoreHost}/app/id${settings.appStoreId}`;

const customerLink = (channel: string) =>
  `${chatPlatform.customerLink}?customer_channel=${channel}`;

const ownNames = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as Record<Name, Name>;

const productTypeList = [
  'HEALTH_ANCESTRY_V3',
  'GENETIC',
  'Y',
  'PCR_Y',
  'PCR_HEALTHY_EXPAND',
  'HPV',
  'HP',
  'S',
  'VADE',
  'NGS',
  'AMH',
  'CVD',
  'MYOPIA',
  'GUT_HEALTH',
  'CARRIER_SCREENING',
] as const;

type ProductType = (typeof productTypeList)[number];

const upgradeType = { unlock: 'UNLOCK', upgrade: 'UPGRADE', renew: 'RENEW' };

const bindRoutes = {
  instructions: 'usercenter/use-statement',
  authorize: 'usercenter/authorize',
  researchAgree: 'usercenter/onlinesearch-authorize',
  person: 'sct/person-select',
  name: 'sct/bind/username',
  surname: 'sct/check/surname',
  sex: 'sct/bind/choose-sex',
  birthday: 'sct/bind/birthday',
  birthplace: 'sct/ancestral/home',
  example: 'sct/bind/example',
  nation: 'sct/bind/nation',
  ancestral: 'sct/ancestral/home',
  collected: 'sct/bind/select-collect',
  collectDate: 'sct/bind/select-collect-date',
  openAncestryFunction: 'usercenter/ancestor-auth',
  appellation: 'sct/bind/genetic-comparison',
  replace: 'sct/bind/replace-check',
  upgrade: 'sct/bind/upgrade-check',
  coupleCheck: 'sct/bind/couple-check',
};

const bindFieldConf = Object.fromEntries(
  Object.entries(bindRoutes).map(([name, url]) => [name, { name, url }]),
) as Record<keyof typeof bindRoutes, { name: string; url: string }>;

/** `webUri` is a path on the web host of the current environment. */
const legalPage = (type: string, title: string, webUri: string) => ({
  type,
  title,
  webUri,
  hasPaddingBottom: true,
});

/** Values that the whole app shares. Built once; nothing writes to it. */
export const appConstants = {
  // Layout
  statusBarHeight,
  secondaryHeaderHeight: statusBarHeight + 44,
  headerHeight: 44,
  navigationBarHeight: 44,
  tabBarHeight: 49 + touchBarHeight,
  touchBarHeight,
  hasHelpHeight: 44 + touchBarHeight,
  extraHeight: hasNotch ? 0 : 18,
  isSmallScreen: screenMetrics.window.width <= 320,

  // Sharing, QR codes and sign-in through the chat platform
  shareType: {
    WEIXIN_FRIEND: 'weixin',
    WEIXIN_TIMELINE: 'timeline',
    WEIBO: 'weibo',
    SAVETOALBUM: 'saveToAlbum',
  },
  shareTypeRev: {
    weixin: '微信好友',
    timeline: '朋友圈',
    weibo: '微博',
    saveToAlbum: '保存到相册',
  } as Record<string, string>,
  bottomPopupChannel: {
    WEIXIN_FRIEND: 'weixin',
    WEIXIN_TIMELINE: 'timeline',
    WEIBO: 'weibo',
    SAVE_TO_ALBUM: 'saveToAlbum',
    SWITCH_BARCODE: 'switchBarcode',
    REFRESH_WEBVIEW: 'refreshWebview',
    WEBVIEW_TEXT_SIZE: 'setWebviewTextSize',
  },
  shareWay: { image: '图片', link: '链接', screenshot: '截图' },
  shareTypes: {
    CERTIFICATE: '研究证书',
    RELATIONDISTRIBUTION: '基因关系分布',
    OLD_PRICE: '老友价',
    RISK_CLAM: '你可临危不乱',
  },
  bizPurpose: {
    FOCUS_WEIXIN: '关注公众号',
    BUY_PRODUCT: '购买产品',
    RECEIVE_PRODUCT: '领取产品',
    TOPIC_SHARE: '分享帖子',
  },
  contentModule: {
    MARKETING_ACTIVITIES: '营销活动',
    RESEARCH: '研究所',
    FEED_ARTICLE: 'Feed流文章',
    GENE_KNOWLEDGE: '基因知识',
    BRIGHT_CARD: '亮点卡片',
    ANCESTRY: '祖源',
    TRAIT: '遗传特质',
    DISEASE: '遗传风险',
    INHERIT: '遗传变异携带',
    SKIN: '皮肤管理',
    NUTRITION: '营养需求',
    DRUG: '药物反应',
    FITNESS: '运动健身',
    PREGNANCY: '孕期',
    UPDATE_LOG: '更新日志',
    FISSION: '裂变',
    INVITATION_ANCESTRY: '邀请免费测祖源',
    LIFESTYLE_CARD: '生活方式卡片',
    COMMUNITY: '社区',
    ACHIEVEMENT_CARD: '运营卡片',
  },
  userShareScene: { feedHome: 'FEED_HOME', mine: 'MINE' },
  qrcodeType: {
    RARE_GEEN: 4,
    SCREEN_SHOT: 5,
    ANCESTOR: 6,
    REPORT_CARD: 8,
    NEW_ANCESTOR: 9,
    GENE_RELATION_DISTRIBUTION: 11,
    CERTIFICATE: 13,
    FITNESS_SHARE: 16,
    RESEARCH_CERTIFICATE: 17,
    SKIN_SHARE: 18,
  },
  qrcodeTypeV2: ownNames('PHENOME_DISCOVERY', 'WECHAT_QRCODE'),
  qrCodeAppAlias: {
    official: 'WECHAT_OFFICIAL',
    ancestry: 'WECHAT_ANCESTRY',
    vorino: 'WECHAT_VORINO',
  },
  wxAuthParam: { authPlatform: 'APP_WX_AUTH_PHONE', alias: 'WECHAT_APP' },

  // Guest mode and the example report
  anonymousUserKey: settings.anonymousUserKey,
  exampleToken: settings.exampleToken,
  /** Paths that a guest, or a user without a bound kit, reads with `exampleToken`. */
  sampleReportRequestList: [
    '/*/user/family/**',
    '/*/user/family',
    '/*/report/**',
    '/*/report_scene/**',
    /^(?!.*bindable).*\/sct\/./,
    '/*/questionnaire/**',
    '/*/ancestry_report/**',
  ],
  apiVersion: 1.1,

  // Contacts, links and accounts elsewhere
  appDownloadUrl: {
    ios: appStoreUrl,
    android: `${staticHost}/app/download.html`,
    appUpdateUrl: device.os === 'android' ? `market://details?id=${device.packageId}` : appStoreUrl,
  },
  defaultAvatarUrl: `${staticHost}/cms_static_sources1588745898141_avatar_null.png`,
  iconUrl: `${staticHost}/ico/trait_category/`,
  hotline: Number(hotline),
  hotlineWithBreak: hotline.replace(/^(\d{3})(\d{3})/, '$1-$2-'),
  wechatProgram: {
    quickCheck: chatPlatform.quickCheckProgram,
    qiyuService: chatPlatform.serviceProgram,
    qiyuAppID: chatPlatform.serviceAppId,
  },
  qrCodeDefault: {
    wechatUrl: chatPlatform.officialAccountUrl,
    websiteUrl: settings.websiteUrl,
  },
  WEIXIN_WORK_CUSTOMER_ACQUIRE_LINKS: {
    ANCESTRY_QUESTIONNAIRE: customerLink(chatPlatform.questionnaireChannel),
    ANCESTRY_REPORT: customerLink(chatPlatform.reportChannel),
  },

  // Reports, products and upgrades
  tipContent: {
    undetected:
      '抱歉，受基因检测技术的限制，该项目在本次检测中未检出。我们正在进行补测，请耐心等待，感谢您的理解。',
    beComingSoon: '即将上线，敬请期待！',
    unDetection: '抱歉，受基因检测技术的限制，该项目在本次检测中未检出。',
  },
  /** A report item's `undetected` when the test gave no result and is being repeated. */
  isNotUndetected: 1,
  healthRiskGrade: { notSure: -1, no: 0, hasButNotIncrease: 1, little: 2, high: 3 },
  productStatus: { notExist: -1, normal: 0, lock: 1, needShare: 2, upgrade: 3 },
  /** Screens that close when the user chooses another person, whose report they may not be able to show. */
  agencyReportRoute: [
    'report/disease/list',
    'report/disease/detail',
    'DISEASE_LIST',
    'DISEASE_DETAIL',
    'report/drug/list',
    'report/medicine/list',
    'report/drug/detail',
    'report/trait/list',
    'report/trait/detail',
    'v2/report/disease/list',
    'v2/report/disease/detail',
    'v2/report/inherit/list',
    'v2/report/inherit/detail',
    'v2/report/drug/classify',
    'v2/report/drug/list',
    'v2/report/drug/detail',
    'v2/report/trait/list',
    'v2/report/trait/detail',
    'v2/report/nutrition/list',
    'v2/report/nutrition/detail',
    'v2/report/categorylist',
  ],
  bigReportRoute: ['report/', 'v2/report/', 'ancestor/'],
  reportWebViewStyle: `
    * { margin: 0; }
    b, strong { font-family: PingFangSC-Semibold, sans-serif; font-size: 16px; line-height: 27px; color: #424244; margin-top: 15; margin-bottom: 15; }
    b:last-child, strong:last-child { margin-bottom: 0; }
    p { font-family: PingFangSC-Regular, sans-serif; font-size: 16px; line-height: 27px; color: #424244; margin-bottom: 15px; }
    p:last-child { margin-bottom: 0; }
    li { font-family: PingFangSC-Semibold, sans-serif; font-size: 16px; line-height: 27px; color: #909095; }
    img { width: 100%; }
  `,
  reportSearchAddition: {
    药物反应: { other: '适用疾病包含：', classify: '常见药物包含：' },
  } as Record<string, { other: string; classify: string } | undefined>,
  reportLogType: { barcodeItemsResultUpdateRecord: 1, reportUpdateLog: 2 },
  /** The blocks of the first fitness report; `image` names a picture of the report area. */
  sports15IdList: [
    { blockId: '58759aea0cf2d89f52e4e4fd', image: 'img-sport-1' },
    { blockId: '587875de0cf299245cd71daf', image: 'img-sport-2' },
    { blockId: '587875f90cf299245cd71db0', image: 'img-sport-3' },
    { blockId: '5878760a0cf299245cd71db1', image: 'img-sport-4' },
    { blockId: '587c217e0cf299245cd71db7', image: 'img-sport-5' },
    { blockId: '589c37860cf25560487b3302', image: 'img-sport-6' },
  ],
  sport15Degree: [
    { resultScore: 20, color: '#feae1a' },
    { resultScore: 35, color: '#feae1a' },
    { resultScore: 50, color: '#fc7736' },
    { resultScore: 75, color: '#f55351' },
    { resultScore: 100, color: '#f55351' },
  ],
  primerIdentification: {
    yFull: 'Y_FULL',
    chip: 'CHIP',
    pcr: 'PCR',
    unknown: 'UN_KNOWN',
    hp: 'HP',
    hpv: 'HPV',
  },
  productTypeList,
  get productType() {
    return Object.fromEntries(productTypeList.map((type) => [type.toLowerCase(), type])) as {
      [Type in ProductType as Lowercase<Type>]: Type;
    };
  },
  productActivityMap: new Map([
    ['NGS', 'cvd_x'],
    ['CVD', 'cvd_x'],
    ['DIABETES', 'diabetes_reuse_sample'],
  ]),
  upgradeType,
  get upgradeTypeDesc(): Record<string, string> {
    return {
      [upgradeType.unlock]: '数据解锁',
      [upgradeType.upgrade]: '产品升级',
      [upgradeType.renew]: '以旧焕新',
    };
  },
  upgradeEntries: {
    feed: 'FEED',
    detectProgress: 'DETECT_PROGRESS',
    health: 'HEALTH',
    reportList: 'REPORT_LIST',
    reportDetail: 'REPORT_DETAIL',
    reportOverview: 'REPORT_OVERVIEW',
    buy: 'BUY',
    ancestry: 'ANCESTRY',
  },
  webLink: { upgradeEntry: '/upgrade' },
  operationPositionType: {
    buyPage: 'BUY_PAGE',
    ancestryPage: 'ANCESTRY_PAGE',
    reportPage: 'REPORT_PAGE',
    guestPage: 'GUEST_INDEX_PAGE',
    feedPage: 'FEED_PAGE',
    comparisonPage: 'COMPARISON_PAGE',
    shareAfterPage: 'EXCLUDE_FISSION202105_SHARE_PAGE',
  },
  abTestInfo: {
    FIRST_VIEW_REPORT_CARD_SHOW_V1: {
      id: 'first_view_report_card_show_v1',
      filterType: 'DEVICE_ID',
      defaultGroup: 'A',
    },
  },

  // Research
  questionnaireAgreementVersion: 2,
  questionType: {
    radio: 1,
    gapFilling: 2,
    checkbox: 3,
    uploadImg: 4,
    location: 5,
    numberPicker: 6,
    stringPicker: 7,
    keyboardType: {
      string: 1,
      number: 2,
      wheelPicker: 3,
      heightWheelPicker: 4,
      weightWheelPicker: 5,
      birthdayWheelPicker: 6,
    },
  },
  questionStatus: { new: 1, access: 1, finish: 2, read: 3 },
  questionnaireType: { questionnaire: 0, littleQuestion: 1 },
  questionBehavior: { normal: 0, fuzzy: 1 },
  questionOptionBehavior: { normal: 0, exit: 1, supplementary: 2 },
  pickerType: { numSingleColumn: 0, numMultiColumn: 1, strSingleColumn: 2, strMultiColumn: 3 },
  loadStatus: { downLoad: 1, refresh: 0, upLoad: -1 },
  laboratoryStatus: { access: 1, newItem: 1, hatched: 2 },
  researchHomeSectionName: {
    LAB: '研究进展',
    RANDOM_QUESTION: '小问答',
    QUESTIONNAIRE: '问卷',
    HEALTH_RECORD: '健康档案',
    INSIGHT: '发现',
    ABOUT: '关于',
  },
  insightColors: [
    '#62dc78',
    '#007aff',
    '#5cceff',
    '#7983ff',
    '#FF615B',
    '#FF945C',
    '#FFC35B',
    '#15DAC4',
    '#CFB2FD',
    '#C5F1FB',
  ],
  descriptionKey: {
    expressNotice: 'EXPRESS_NOTICE',
    fitnessGuideQusList: 'FITNESS_GUIDE_QUESTION_LIST',
    mealTrayIntr: 'HOW_TO_GET_MY_MAC_RATIO',
    rmIntr: 'WHAT_IS_RM',
    auc: 'AUC',
    quesProcessDesp: 'QUESTIONNAIRE_PROCESS_DESP',
    geneticComposition: 'GENETIC_COMPOSITION',
    howToMatchSkin: 'HOW_TO_MATCH_SKIN',
    healthRecordSearchDefault: 'RESEARCH_ICD_SEARCH_DESC',
    researchAllergenSearchDec: 'RESEARCH_ALLERGENS_SEARCH_DESC',
    sentryCaptureMinVersion: 'SENTRY_CAPTURE_MIN_VERSION',
    geneCardShare: 'GENECARD_SHARE_TEXT',
    geneRelationQuestions: 'GENERELATION_Q&A',
    productBuyActivity: 'PRODUCT_BUY_ACTIVITY_V1',
    couponTemplateId: 'COUPON_TEMPLATE_ID',
    serviceEnterTipsText: 'SERVICE_ENTER_TIPS_TEXT',
    geneRelationPrivacyTips: 'GENE_RELATION_PRIVACY_TIPS',
    geneOriginPrivacyTips: 'GENE_ORIGIN_PRIVACY_TIPS',
    bindQuestionnaireGuide: 'BIND_QUESTIONNAIRE_GUIDE_CONFIG',
    communityCategory: 'COMMUNITY_CATEGORY',
    tabStackConfig: 'TAB_STACK_CONFIG',
    upgradeEntryImages: 'UPGRADE_ENTRY_IMAGES',
    productsVMap: 'PRODUCTS_V_MAP',
    productCapabilityConfig: 'PRODUCT_CAPABILITY_CONFIG',
    reportHomeBannerList: 'REPORT_HOME_BANNER_LIST',
  },

  // Tested persons, binding and privacy
  bindFieldConf,
  supportPlatform: {
    ALL: {
      type: 'ALL',
      msg: '抱歉，当前APP不支持此产品绑定，请升级APP或前往「Brisa」小程序进行查看',
    },
    APP: { type: 'APP', msg: '抱歉，当前版本不支持此产品绑定，请升级到最新版本后尝试' },
    WMP: { type: 'WMP', msg: '抱歉，该产品类型请前往「Brisa」公众号小程序进行绑定' },
  },
  /** Relations in the family tree: cp marks the spouse's side, p the father's, m the mother's. */
  appellationCN: {
    cpPGrandpa: '爷爷',
    cpPGrandma: '奶奶',
    cpMGrandpa: '外公',
    cpMGrandma: '外婆',
    pGrandpa: '爷爷',
    pGrandma: '奶奶',
    mGrandpa: '外公',
    mGrandma: '外婆',
    cpFather: '爸爸',
    cpMother: '妈妈',
    father: '爸爸',
    mother: '妈妈',
    couple: '配偶',
    me: '我',
    siblings: '兄弟姐妹',
    children: '子女',
  } as Record<string, string>,
  /** Relations of the tested person to the user, in the order in which they are offered. */
  bindAppellationCN: {
    me: '本人',
    couple: '配偶',
    children: '子女',
    father: '爸爸',
    mother: '妈妈',
    siblings: '兄弟姐妹',
    pGrandpa: '爷爷',
    pGrandma: '奶奶',
    mGrandpa: '外公',
    mGrandma: '外婆',
    cpFather: '配偶的爸爸',
    cpMother: '配偶的妈妈',
    cpPGrandpa: '配偶的爷爷',
    cpPGrandma: '配偶的奶奶',
    cpMGrandpa: '配偶的外公',
    cpMGrandma: '配偶的外婆',
  } as Record<string, string>,
  gender: { 男: 1, 女: 0, 1: '男', 0: '女' } as const,
  chinaNationCode: { name: '中国', ios2: 'CN', code: 86, py: 'Z' },
  PRIVACY_SWITCHES: ownNames(
    'GENE_RELATION',
    'CLAN_RELATION',
    'GENE_RELATION_FULL_NAME',
    'CLAN_RELATION_FULL_NAME',
    'GENE_RELATION_ORIGIN_PLACE',
    'CLAN_RELATION_ORIGIN_PLACE',
  ),
  geneRelationStatus: { new: 0, looked: 1 },
  familyHistoryMatchStatus: {
    notHandle: { name: '', value: 'INIT' },
    not: { name: '已否认', value: 'NO' },
    cannotEnsure: { name: '不确定', value: 'UNKNOWN' },
    ensure: { name: '已确认', value: 'YES' },
  },

  // Community and messages
  communityCategoryConfig: {
    onlineQA: {
      mode: 'onlineQA',
      searchHistoryKey: 'onlineQASearchHot',
      placeholder: {
        navName: '提问',
        title: '填写问题的标题，最多50个字',
        content: '请详细描述你的问题，问题范围仅限于健康相关，不包括祖源...',
      },
    },
    community: {
      mode: 'community',
      searchHistoryKey: 'communitySearchHot',
      placeholder: {
        navName: '发贴',
        title: '写下你的疑问或看法',
        content: '补充相关描述、添加照片…',
      },
    },
  },
  communitySortType: { newest: 'newest', hottest: 'hottest' },
  shieldStatus: { noShield: 0, shieldUser: 1, shieldMe: 2, shieldEachOther: 3 },
  identityVerifySceneNames: {
    community_comment: '社区评论',
    community_post: '社区发帖',
    community_reply: '评论回复',
    message: '私信互动',
    ytree_comment: 'Y 树备注',
  } as Record<string, string>,
  messageHintModules: ownNames('claimedFamily', 'systemNotification'),

  // Commerce, courier pick-up, legal texts and pictures
  couponType: { canCycleUse: 1, notCycleUse: 0 },
  timeSlots: [
    ['08:00', '10:00'],
    ['10:00', '12:00'],
    ['12:00', '14:00'],
    ['14:00', '16:00'],
    ['16:00', '18:00'],
    ['18:00', '20:00'],
  ],
  legalConfig: {
    legal: legalPage('legal', 'Kelpa服务协议', '/protocol/service'),
    privacy: legalPage('privacy', 'Kelpa隐私政策', '/protocol/privacy'),
    geneOrigin: legalPage('geneOrigin', '基因寻宗用户协议', '/report/gene-origin/protocal'),
    geneRelatives: legalPage(
      'geneRelatives',
      '基因寻亲用户协议',
      '/report/gene-relatives/protocol',
    ),
    familyTree: legalPage('familyTree', '家族树用户协议', '/protocol/familytree'),
    community: legalPage('community', 'Kelpa社区公约', '/protocol/community'),
  },
  actionOptions: ['取消', '拍摄新照片', '从照片库选取'],
  imageOptions: {
    width: 200,
    height: 200,
    cropping: true,
    loadingLabelText: '',
    cropperChooseText: '完成',
    cropperCancelText: '取消',
  },
};
