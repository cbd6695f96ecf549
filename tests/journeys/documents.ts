import { journey } from './harness';

journey('A document opens with its Chinese text and is handed on; a film plays', async (visit) => {
  const { page, press, see, seeScreen, open, gateway } = visit;
  await press('同意');
  await seeScreen('auth/guide');

  const encoding = page.waitForResponse(/UniGB-UCS2-H/);
  await open('basis/pdf-viewer', { uri: `${gateway}/documents/report.pdf`, title: '检测报告' });
  await encoding;
  await page.locator('.pdf-place canvas').first().waitFor();
  await press('分享');
  await see('发给微信好友：检测报告.pdf');
  await press('发送成功');
  const download = page.waitForEvent('download');
  await press('下载');
  if ((await download).suggestedFilename() !== '检测报告.pdf') throw new Error('Another file');
  await press('返回');

  await open('components/video-player', { videoUri: `${gateway}/videos/collection.mp4` });
  await page.waitForFunction(() => (document.querySelector('video')?.currentTime ?? 0) > 0);
});
