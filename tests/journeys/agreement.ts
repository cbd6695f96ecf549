import { journey } from './harness';

const question = '服务协议与隐私政策';

journey('The agreement is asked for once, not at the next start', async (visit) => {
  await visit.see(question);
  await visit.press('同意');
  await visit.seeScreen('auth/guide');
  await visit.restart();
  await visit.seeScreen('auth/guide');
  if (await visit.page.getByText(question).isVisible()) throw new Error('It was asked for again');
});

journey('Refusing the agreement leaves the app, and the next start asks again', async (visit) => {
  await visit.press('不同意并退出');
  await visit.page.waitForURL('about:blank');
  await visit.restart();
  await visit.see(question);
});
