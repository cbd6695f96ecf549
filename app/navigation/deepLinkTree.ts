/** A query parameter of a link, as the service's link editor offers it. */
interface LinkParameter {
  name: string;
  desc: string;
  adminType: 'input' | 'select' | 'auto' | 'hide';
  /** Choices from a collection of the server. */
  collectionName?: string;
  valueField?: string;
  displayField?: string;
  extraNameWithDisplayValue?: string;
  /** Fixed choices. */
  selectData?: { label: string; value: string | boolean }[];
  autoValue?: string;
}

export interface DeepLinkNode {
  moduleName: string;
  /** The segment as links write it. */
  serverValue: string;
  /** The piece of a route key that it stands for. */
  clientValue: string;
  /** The tab of the target; roots only. */
  rootStack?: string;
  param?: LinkParameter[];
  children?: DeepLinkNode[];
}

const input = (name: string, desc: string): LinkParameter => ({ name, desc, adminType: 'input' });
const hidden = (name: string, desc: string): LinkParameter => ({ name, desc, adminType: 'hide' });

const oneOf = (
  name: string,
  desc: string,
  values: (string | { label: string; value: string | boolean })[],
): LinkParameter => ({
  name,
  desc,
  adminType: 'select',
  selectData: values.map((item) =>
    typeof item === 'string' ? { label: item, value: item } : item,
  ),
});

const from = (
  collectionName: string,
  name: string,
  desc: string,
  fields: Pick<LinkParameter, 'valueField' | 'displayField' | 'extraNameWithDisplayValue'>,
): LinkParameter => ({ name, desc, adminType: 'select', collectionName, ...fields });

const minVersion = input('minVersion', '此功能兼容的最小版本');

/** `segment` is what links write, or that and the piece of route key where the two differ. */
const names = (segment: string | [string, string]) => {
  const [serverValue, clientValue] = typeof segment === 'string' ? [segment, segment] : segment;
  return { serverValue, clientValue };
};

const leaf = (
  segment: string | [string, string],
  moduleName: string,
  ...param: LinkParameter[]
): DeepLinkNode => ({ moduleName, ...names(segment), param: [...param, minVersion] });

const group = (
  segment: string | [string, string],
  moduleName: string,
  ...children: DeepLinkNode[]
): DeepLinkNode => ({ moduleName, ...names(segment), children });

const reportDetail = (module: string) =>
  leaf(
    'detail',
    '项目详情',
    from(`report_${module === 'inherit' ? 'inherited' : module}`, 'entryId', '项目id', {
      valueField: 'id',
      displayField: 'basicEntity.name',
    }),
    { name: 'module', desc: 'webview模块', adminType: 'auto', autoValue: module },
  );

/** The server's names of the app's places. */
export const deepLinkTree: DeepLinkNode[] = [
  { ...group('feed', '主页', leaf('home', '首页')), rootStack: 'feedStack' },
  {
    ...group(
      'buy',
      '购买',
      leaf('home', '首页'),
      group('order', '订单', leaf('create', '创建')),
      leaf(['bannerWebview', 'banner-webview'], '购买webview', input('webUri', '跳转链接')),
    ),
    rootStack: 'buyStack',
  },
  {
    ...group(
      ['userCenter', 'usercenter'],
      '我的',
      leaf('home', '首页'),
      leaf('feedback', '意见反馈'),
      leaf(['contractUs', 'contract-us'], '关于Kelpa'),
      leaf('setting', '设置'),
      group('message', '消息中心', leaf('', '首页'), {
        moduleName: '分类消息列表',
        ...names('list'),
        param: [minVersion, input('entryModule', '消息模块分类')],
      }),
      group('coupon', '优惠券', leaf('list', '列表')),
      leaf(['sharePrice', 'share-price'], '分享老友价'),
      leaf('balance', '余额'),
    ),
    rootStack: 'userCenterStack',
  },
  {
    ...group('order', '订单', leaf('list', '列表'), leaf('retrieve', '找回订单')),
    rootStack: 'userCenterStack',
  },
  {
    ...group(
      'auth',
      '授权',
      leaf('guide', '引导页'),
      leaf('login', '登录'),
      leaf('register', '注册'),
      leaf(['findPwd', 'find-pwd'], '找回密码'),
    ),
    rootStack: 'AuthStack',
  },
  {
    ...group(
      ['report', 'v2/report'],
      '健康',
      group(
        ['geneCard', 'gene-card'],
        '基因卡片',
        leaf('list', '列表'),
        leaf(
          ['singleCardDetail', 'single-card-detail'],
          '单张卡片详情',
          from('brightCardCommon', 'itemId', '亮点卡片id', {
            valueField: 'itemId',
            displayField: 'itemName',
          }),
        ),
      ),
      group('hp', 'HP', leaf(['saveGuide', 'save-guide'], '专家解读服务')),
      group('disease', '遗传风险', leaf('list', '项目列表'), reportDetail('disease')),
      group('trait', '遗传特质', leaf('list', '项目列表'), reportDetail('trait')),
      group('inherit', '遗传变异携带', leaf('list', '项目列表'), reportDetail('inherit')),
      group(
        'drug',
        '药物反应',
        leaf('classify', '分类列表'),
        leaf(
          'list',
          '分类项目列表',
          from('drugCategory', 'entryId', '分类id', {
            displayField: 'name',
            extraNameWithDisplayValue: 'entryName',
          }),
        ),
        reportDetail('drug'),
      ),
      group(
        'skin',
        '皮肤管理',
        leaf('classify', '分类列表'),
        leaf(
          'scene',
          '场景',
          from('skinSceneCategory', 'entryId', '场景id', { displayField: 'categoryName' }),
        ),
      ),
      group('nutrition', '营养需求', leaf('list', '项目列表'), reportDetail('nutrition')),
      group('fitness', '运动健身', leaf('classify', '分类列表'), reportDetail('fitness')),
      group('tumor', '遗传性癌症', reportDetail('tumor')),
      leaf(
        'categorylist',
        '新报告列表',
        from('reportGuideModule', 'moduleId', '模块id', { valueField: 'id', displayField: 'name' }),
        from('reportGuideCategory', 'id', '分类id', { valueField: 'id', displayField: 'name' }),
      ),
      leaf('reportpdf', '电子报告', oneOf('type', '电子报告类型', ['HP', 'HPV'])),
    ),
    rootStack: 'reportStack',
  },
  {
    ...group(
      'ancestor',
      '祖源',
      leaf('home', '首页'),
      leaf(['easternDetail', 'eastern/detail'], '春秋战国', hidden('entryId', 'userId')),
      group(
        ['geneOrigin', 'gene-origin'],
        '基因寻宗',
        leaf(
          'list',
          '列表',
          oneOf('from', '进入来源', [
            { label: '祖源首页', value: 'ancestorHome' },
            { label: '寻宗概览', value: 'geneOriginGuide' },
          ]),
        ),
        leaf(['splitTree', 'split-tree'], '分化树', input('webUri', '跳转链接')),
      ),
      group(
        ['familyTree', 'family-tree'],
        '家族树',
        leaf('home', '首页'),
        leaf(['pravicyStatement', 'pravicy-statement'], '隐私声明'),
      ),
      leaf(['notMatchReason', 'not-match-reason'], '家族树未匹配原因'),
      leaf(['quesionList', 'quesion-list'], '问题列表'),
    ),
    rootStack: 'ancestorStack',
  },
  {
    ...leaf(
      ['ancestorDetailWebview', 'report/detail/webview'],
      '祖源项目详情',
      oneOf('title', '项目title', [
        '民族血统',
        '春秋战国',
        '家族溯源',
        '新石器时代',
        '父系祖源',
        '母系祖源',
      ]),
      input('ancestorUrl', 'webview地址'),
      hidden('ancestorModuleId', '列表ancestorModuleId'),
      hidden('userId', 'userId'),
    ),
    rootStack: 'ancestorStack',
  },
  {
    ...group('generelation', '基因关系', leaf('list', '列表'), leaf('distribution', '分布')),
    rootStack: 'feedStack',
  },
  {
    ...group(
      'research',
      '研究所',
      leaf('home', '首页'),
      group(
        'questionnaire',
        '问卷调查',
        leaf('list', '列表'),
        leaf(['completedList', 'completed/list'], '已参与问卷列表'),
        leaf(
          'overview',
          '问卷概览',
          from('questionnaireGroup', 'entryId', '问卷id', { displayField: 'name' }),
          oneOf('status', '填写状态', [
            { label: '已填写', value: true },
            { label: '未填写', value: false },
          ]),
        ),
      ),
      group('laboratory', '研究进展列表', leaf('list', '列表')),
      group(['healthRecord', 'health-record'], '健康档案', leaf('tab', '首页')),
      group(
        'insight',
        '小发现',
        leaf('list', '列表'),
        leaf(
          'detailpage',
          '详情',
          from('phenomeDiscoveries', 'discoverId', '文章id', { displayField: 'description' }),
        ),
      ),
    ),
    rootStack: 'feedStack',
  },
  leaf('webUrl', 'Web 页面', input('url', 'Web 地址')),
  { ...group('community', '社区', leaf('home', '首页')), rootStack: 'feedStack' },
  {
    ...group(['familyTree', 'family-tree'], '家族树', leaf('home', '对比')),
    rootStack: 'reportStack',
  },
];
