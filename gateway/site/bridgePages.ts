/** Pages that try out what a page and the app can ask of each other. `body` as in `webPage`. */

const pictures = ['meal', 'runner', 'village'];

const style = `
<style>
  dl { display: grid; grid-template-columns: auto 1fr; gap: 8px 20px; margin: 20px 0 0 }
  dt { color: #747476 }
  dd { margin: 0; overflow-wrap: anywhere }
  button, .more { padding: 10px 16px; border: 0; border-radius: 8px; color: #007aff;
    background: #e6f2ff; font: inherit; text-decoration: none }
  .row { display: flex; flex-wrap: wrap; gap: 10px; margin-top: 10px }
  .row img { width: 30%; aspect-ratio: 3/2; object-fit: cover; border-radius: 8px }
</style>`;

const button = (text: string, handler: string, data: object = {}) =>
  `<button data-call="${handler}" data-with='${JSON.stringify(data)}'>${text}</button>`;

const certificate = {
  entryId: '1',
  icon: '{site}/pictures/certificate/research.svg',
  moduleTitle: '睡眠研究贡献者',
  description: '感谢你为 12 万人的睡眠研究提供了宝贵的答案。',
};

const order = (orderId: string, payType: string, orderType = 'normal') => ({
  orderId,
  payType,
  orderType,
  extras: { source: 'demo' },
});

const file = { url: '{site}/documents/report.pdf', ext: 'pdf', title: 'Kelpa 基因检测报告' };

const groups: [string, string[]][] = [
  [
    '导航栏',
    [
      button('换标题', 'headerConfig', { middle: '网页改的标题' }),
      button('透明', 'headerConfig', { isTransparent: true, isBlur: false }),
      button('分享按钮', 'headerConfig', { right: { type: 'shareButton', params: {} } }),
      button('恢复', 'headerConfig', {
        middle: { type: 'title', params: '网页与应用' },
        right: { type: 'menu' },
        isTransparent: false,
        isBlur: true,
      }),
    ],
  ],
  [
    '菜单与分享',
    [
      button('菜单加上分享', 'initPopupMenu', {
        menuTypes: ['weixin', 'timeline', 'switchBarcode', 'refreshWebview'],
      }),
      button('分享这张卡片', 'openShareMenu', {
        webpageUrl: 'https://www.kelpa.example.com/story',
        title: '基因里的故事',
        description: '一份采样，陪伴一家人',
      }),
    ],
  ],
  [
    '离开之前',
    [
      button('先问一声', 'interruptBack', {
        isEnable: true,
        info: {
          desc: '填写的内容还没有保存，确定离开吗？',
          cancelText: '继续填写',
          submitText: '离开',
        },
      }),
      button('不用再问', 'interruptBack', { isEnable: false }),
    ],
  ],
  [
    '提示',
    [
      button('轻提示', 'showToast', { message: '来自网页的问候', type: 'success' }),
      button('对话框', 'showAlert', { title: '来自网页', message: '网页请应用显示这段话。' }),
      button('两条通知', 'showModals', [
        {
          title: '邀请家人一起检测',
          subTitle: '把这一页分享给家人，一起了解家族健康。',
          channels: ['weixin', 'timeline'],
        },
        {
          title: '报告有更新',
          subTitle: '新增了 6 个检测项目。',
          btnList: [{ text: '去看看', dlUrl: 'kl://dl/report/home' }],
        },
      ]),
      button('关闭页面', 'closeWebview'),
    ],
  ],
  ['实名认证', [button('去认证', 'ensureRealNameVerified', { scene: '网页互动' })]],
  [
    '支付',
    [
      button('支付宝支付', 'payOrder', order('20260001', 'alipay')),
      button('微信支付', 'payOrder', order('20260002', 'wechat')),
      button('样本加速', 'payOrder', order('20260003', 'alipay', 'speedOrder')),
      button('已关闭的订单', 'payOrder', order('closed-20260004', 'alipay')),
      button('刷新数据', 'reloadData'),
    ],
  ],
  [
    '文件',
    [
      button('下载报告', 'downloadFile', file),
      button('发给微信好友', 'shareFileToWechat', file),
      button('不存在的文件', 'downloadFile', { url: '{site}/missing/report.pdf' }),
    ],
  ],
  [
    '证书、卡片与优惠券',
    [
      button('证书和新卡片', 'showModal', {
        modalList: [
          { eventName: 'showCertificateModal', modalData: certificate },
          {
            eventName: 'showGeneCardModal',
            modalData: {
              img: '{site}/pictures/photo/hike.svg',
              name: '远房的远房',
              backgroundColor: '#4f4a3a',
              itemId: 'neanderthal',
            },
          },
        ],
      }),
      button('研究证书', 'showCertificate', { entryId: '1', researchCertificate: certificate }),
      button('分享优惠券', 'shareCoupon', { couponId: 'c200' }),
    ],
  ],
  [
    '去看报告',
    [
      button('疾病风险', 'linkToReport', { type: 'disease' }),
      button('祖源', 'linkToReport', { type: 'parentage' }),
      button('营养需求分类', 'linkToNewReportList', { category: '营养需求' }),
      button('父系支系', 'gotoGeneOrigin', { haplogroup: 'O-M122' }),
      button('产品升级', 'gotoUpdate'),
    ],
  ],
];

const script = `
<script>
  var ask = function (name, show) {
    kelpaBridge.callHandler(name, {}, function (data) {
      document.querySelector('[data-show=' + name + ']').textContent = show(data);
    });
  };
  var start = function () {
    ask('getUserInfo', function (user) { return user.isGuest ? '访客' : user.userName || user.userId; });
    ask('getBarcode', function (data) { return data.barcode || '还没有'; });
    ask('getDeviceInfo', function (data) { return 'Kelpa ' + data.appVersion; });
    kelpaBridge.registerHandler('onRealNameVerifyResult', function (data) {
      document.querySelector('[data-show=realName]').textContent = data.verified ? '已认证' : '未认证';
    });
    kelpaBridge.registerHandler('getShareInfo', function (data, respond) {
      respond({ webpageUrl: location.href, title: document.title, description: '网页准备的分享卡片' });
    });
  };
  // The app's web view may bring the bridge after the page's own scripts have run.
  if (window.kelpaBridge) start();
  else window.addEventListener('kelpaBridgeReady', start);
  document.addEventListener('click', function (event) {
    var call = event.target.dataset.call;
    if (call) {
      var payload = JSON.parse(event.target.dataset.with.split('{site}').join(location.origin));
      kelpaBridge.callHandler(call, payload);
      // Without its own background the bar leaves no room above the page.
      if (payload.isTransparent !== undefined) {
        document.body.style.paddingTop = payload.isTransparent ? '68px' : '';
      }
    }
    var images = Array.from(document.images);
    var currentIndex = images.indexOf(event.target);
    if (currentIndex < 0) return;
    images = images.map(function (image) { return { url: image.src }; });
    kelpaBridge.callHandler('lookBigImg', { images: images, currentIndex: currentIndex });
  });
</script>`;

const facts = [
  ['getUserInfo', '用户'],
  ['getBarcode', '条码'],
  ['getDeviceInfo', '应用'],
].map(([name, label]) => `<dt>${label}</dt><dd data-show="${name}">没有连接到应用</dd>`);

const realName = '<dt>实名</dt><dd data-show="realName">还没有问过</dd>';

const gallery = pictures.map((name) => `<img alt="${name}" src="/pictures/photo/${name}.svg">`);

export const bridgePages: Record<string, { title: string; body: string }> = {
  '/demo/jsbridge': {
    title: '网页与应用',
    body: [
      style,
      `<dl>${facts.join('')}${realName}</dl>`,
      ...groups.map(([name, parts]) => `<h2>${name}</h2><div class="row">${parts.join('')}</div>`),
      `<h2>照片</h2><div class="row">${gallery.join('')}</div>`,
      '<h2>另一页</h2><div class="row"><a class="more" href="/demo/jsbridge/next">继续阅读</a></div>',
      script,
    ].join(''),
  },
  '/demo/jsbridge/next': {
    title: '第二页',
    body: '<p>应用的返回按钮会先回到上一页网页。</p>',
  },
};
