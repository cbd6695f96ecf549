import { journey, type Visit } from './harness';

const openGallery = async ({ page, seeScreen }: Visit) => {
  await page.evaluate(() => (globalThis as any).klapp.navigator.push('components/home'));
  await seeScreen('components/home');
};

const logIn = async ({ press, fill, seeScreen }: Visit, phone: string) => {
  await press('同意');
  await press('手机登录');
  await press('密码登录');
  await fill('手机号', phone);
  await fill('输入密码', 'kelpa2026');
  await press('登录');
  await press('验证通过');
  await seeScreen('feed/home');
};

journey('The title stands in the middle from its first frame on', async (visit) => {
  const { page, press, see, seeScreen } = visit;
  await press('同意');
  await seeScreen('auth/guide');
  await openGallery(visit);

  await page.evaluate(() => {
    const seen: Record<string, number> = {};
    Object.assign(globalThis, { seen });
    const look = () => {
      for (const title of document.querySelectorAll('[role=heading]')) {
        const { left, width } = title.getBoundingClientRect();
        const distance = Math.abs(left + width / 2 - innerWidth / 2);
        const name = title.textContent ?? '';
        seen[name] = Math.max(seen[name] ?? 0, distance);
      }
      requestAnimationFrame(look);
    };
    look();
  });
  await press('导航栏');
  await see('返回和标题');
  await page.waitForTimeout(500);
  const seen: Record<string, number> = await page.evaluate(() => (globalThis as any).seen);
  for (const title of ['返回和标题', '标题', '两个图标', '林海藻', '遗传对比']) {
    if (!(seen[title] <= 1)) throw new Error(`"${title}" was ${seen[title]} off the middle`);
  }
});

journey('A hasty tap on the back button leaves one screen', async (visit) => {
  const { page, press, seeScreen } = visit;
  await press('同意');
  await seeScreen('auth/guide');
  await openGallery(visit);
  await openGallery(visit);
  await page.waitForTimeout(600);
  await page.getByLabel('返回').filter({ visible: true }).last().dblclick();
  await page.waitForTimeout(800);
  await seeScreen('components/home');
});

journey('Another tested person is found and chosen from the bar', async (visit) => {
  const { page, press, see, fill } = visit;
  await logIn(visit, '13800000003');
  await openGallery(visit);
  await press('检测人');
  await press('切换检测人，当前沈德');
  // The answer for the first text comes last.
  await fetch(`${visit.gateway}/__control`, {
    method: 'POST',
    body: JSON.stringify({ path: '/v2/sct_as/persons/me', delay: 2000, times: 1 }),
  });
  await fill('搜索检测人', '修');
  await page.waitForTimeout(700);
  await fill('搜索检测人', '明');
  await see('沈明');
  await page.waitForTimeout(2000);
  await press('沈明');
  await press('切换检测人，当前沈明');
  await press('沈德');
  await page.getByLabel('切换检测人，当前沈德').first().waitFor();
});
