import { journey, type Visit } from './harness';

const ask = (visit: Visit, fault?: object) =>
  fetch(`${visit.gateway}/__control`, {
    method: fault ? 'POST' : 'DELETE',
    body: fault && JSON.stringify(fault),
  });

const logIn = async ({ press, fill, seeScreen }: Visit) => {
  await press('同意');
  await press('手机登录');
  await press('密码登录');
  await fill('手机号', '13800000001');
  await fill('输入密码', 'kelpa2026');
  await press('登录');
  await press('验证通过');
  await seeScreen('feed/home');
};

const lost = { drop: true };
const broken = { status: 500, code: 5000, message: '服务器错误' };
const rubbish = { body: '<html>502 Bad Gateway</html>' };
const empty = { body: { code: 0, data: null } };

const persons = '/v2/sct_as/persons/me';
const configurations = '/v1/description_config_data/*';

/** What goes wrong while the app starts. Whatever it is, the last row included, the app opens. */
const failures = [
  { path: '/script-packages/newest', ...lost },
  { path: configurations, ...lost },
  { path: configurations, ...rubbish },
  { path: '/v1/user/users/me/check', ...broken },
  { path: '/v1/user/users/me/check', ...empty },
  { path: '/v1/common/app/*', ...empty },
  { path: persons, ...broken },
  { path: persons, ...empty },
  { path: '*', ...rubbish },
  { path: '*', ...broken },
  { path: '*', ...lost },
];

journey('Start-up opens the app whatever fails', async (visit) => {
  const { see, press, seeScreen, restart } = visit;
  visit.expectErrors(/Failed to load resource|net::ERR/);

  await ask(visit, { path: '*', ...lost });
  await restart();
  await press('同意');
  await seeScreen('auth/guide');
  await press('手机登录');
  await seeScreen('auth/login');

  await ask(visit);
  await visit.page.evaluate(() => localStorage.clear());
  await restart();
  await logIn(visit);
  for (const failure of failures) {
    await ask(visit);
    await ask(visit, failure);
    await restart();
    await seeScreen('feed/home');
  }

  await see('获取检测人数据失败，您可以立即重试，或者重新登录');
  await ask(visit);
  await press('立即重试');
  await press('我的');
  await seeScreen('usercenter/home');

  // An ended session is the one thing that leads elsewhere.
  await ask(visit, { path: persons, code: 1001, status: 401 });
  await restart();
  await seeScreen('auth/guide');
});
