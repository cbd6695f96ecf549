import type { Page } from 'playwright-core';
import { readCode, readPixels } from './codes';
import { journey, type Visit } from './harness';

const openSection = async ({ open, press, seeScreen }: Visit, title: string) => {
  await press('同意');
  await seeScreen('auth/guide');
  await open('components/home');
  await press(title);
};

/** Red on the left, green on the right. */
const drawPhoto = async (page: Page) => {
  const address = await page.evaluate(() => {
    const canvas = document.createElement('canvas');
    canvas.width = 1200;
    canvas.height = 800;
    const context = canvas.getContext('2d')!;
    for (const [index, color] of ['#f00', '#0f0'].entries()) {
      context.fillStyle = color;
      context.fillRect(index * 600, 0, 600, 800);
    }
    return canvas.toDataURL('image/jpeg');
  });
  return Buffer.from(address.split(',')[1], 'base64');
};

journey('A photo is cut out and uploaded', async (visit) => {
  const { page, press, see, expectErrors } = visit;
  await openSection(visit, '图片与权限');
  await press('选择头像');
  const chooser = page.waitForEvent('filechooser');
  await press('从照片库选取');
  await (await chooser).setFiles({
    name: '我的 照片.jpg',
    mimeType: 'image/jpeg',
    buffer: await drawPhoto(page),
  });

  // Twice as near, and moved until only the right half shows.
  await see('移动和缩放');
  await page.mouse.move(195, 420);
  await page.mouse.wheel(0, -350);
  await page.mouse.down();
  await page.mouse.move(10, 420, { steps: 4 });
  await page.mouse.up();
  await press('完成');
  await see('200 × 200 image/jpeg');

  expectErrors(/413/);
  await visit.control({ path: '/v1/common/upload/avatar', status: 413, times: 1 });
  await press('上传');
  await see('上传图片过大，请重新选择');
  await press('OK');
  await press('上传');
  await see(/\/uploads\//);
  const address = await page.getByText(/\/uploads\//).innerText();
  const { width, height, data } = await readPixels(page, address);
  const [red, green] = data;
  if (width !== 200 || height !== 200 || red > 60 || green < 200) {
    throw new Error(`Stored: ${width} × ${height}, first pixel ${red}, ${green}`);
  }
});

journey('What a screen shows is saved with a code that can be scanned', async (visit) => {
  const { page, press, see } = visit;
  await openSection(visit, '分享');
  await press('拼接两张卡片和二维码');
  await see('保存到相册');
  const download = page.waitForEvent('download');
  await press('保存到相册');
  await see('保存成功');
  const chunks: Buffer[] = [];
  for await (const chunk of await (await download).createReadStream()) chunks.push(chunk);
  const address = `data:image/jpeg;base64,${Buffer.concat(chunks).toString('base64')}`;
  const { width, height, data } = await readPixels(page, address);
  const code = await readCode(width, height, data);
  if (!code?.includes('shareId=')) throw new Error(`The code says ${code}`);
});
