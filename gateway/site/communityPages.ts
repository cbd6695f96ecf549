import { Hono } from 'hono';
import { paternalLines } from '../data/ancestry/lines';
import { familyTraces, topics } from '../data/community/topics';
import { gatewayAddress } from '../data/pictures';
import { webPage } from './page';

const reasons = ['垃圾广告', '虚假或误导的健康信息', '人身攻击', '泄露他人隐私', '其他'];

const things: Record<string, string | undefined> = {
  USER_TOPIC: '这个帖子',
  USER_TOPIC_REPLY: '这条评论',
  USER_HOME_PAGE: '这位用户',
};

const button =
  'width:100%;min-height:48px;margin-top:8px;border:0;border-radius:8px;background:#f3f3f5;color:#28282a;font:inherit';

const reportForm = (thing: string) => `<p>你认为${thing}有什么问题？</p>
  ${reasons.map((reason) => `<button style="${button}" onclick="thank()">${reason}</button>`).join('')}
  <script>
    var thank = function () {
      document.body.innerHTML = '<h1>已收到你的举报</h1><p>我们会在 24 小时内处理，感谢你一起维护社区。</p>';
    };
  </script>`;

const gone = (thing: string) => webPage(`没有这个${thing}`, '<p>它可能已被删除。</p>');

/** What the community leads to on the service's web site. */
export const communityPages = new Hono();

communityPages.get('/webview/inform', (c) =>
  c.html(webPage('举报', reportForm(things[c.req.query('scene') ?? ''] ?? '它'))),
);

communityPages.get('/community/:id', (c) => {
  const topic = topics.find(({ id }) => id === c.req.param('id'));
  if (!topic) return c.html(gone('帖子'));
  const text = topic.text.map((paragraph) => `<p>${paragraph}</p>`).join('');
  const body = `<small>${topic.by}</small>${text}`;
  return c.html(webPage(topic.title, body.replaceAll(gatewayAddress, '')));
});

communityPages.get('/ancestry/family/:id', (c) => {
  const family = familyTraces.find(({ id }) => id === c.req.param('id'));
  if (!family) return c.html(gone('家族'));
  const generations = family.generationName ? `<p>字辈：${family.generationName}</p>` : '';
  const topic = JSON.stringify({ uri: 'kl://dl/community/ask', body: { relatedFamily: family } });
  const discuss = `<button style="${button}" onclick='kelpaBridge.callHandler("handleUri", ${topic})'>发起讨论</button>`;
  const body = `${generations}<h2>家族简介</h2><p>族人正在整理族谱和迁徙的故事。</p>${discuss}`;
  return c.html(webPage(family.title, body.replaceAll(gatewayAddress, new URL(c.req.url).origin)));
});

communityPages.get('/ancestry/ytree/:id/detail', (c) => {
  const line = paternalLines.find(({ name }) => name === c.req.param('id'));
  if (!line) return c.html(gone('单倍群'));
  const path = line.path.join(' › ');
  return c.html(
    webPage(`单倍群 ${line.name}`, `<p>${line.story}</p><h2>在分化树上</h2><p>${path}</p>`),
  );
});
