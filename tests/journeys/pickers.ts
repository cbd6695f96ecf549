import { journey, type Visit } from './harness';

const openSection = async ({ open, press, seeScreen }: Visit, title: string) => {
  await press('同意');
  await seeScreen('auth/guide');
  await open('components/home');
  await seeScreen('components/home');
  await press(title);
};

journey('Wheels turn by mouse and keys, stop at their ends and know today', async (visit) => {
  const { page, press, see } = visit;
  await openSection(visit, '滚轮');
  const wheel = (place: number) => page.getByRole('slider').nth(place);
  const seeEntry = (place: number, entry: string) =>
    page.waitForFunction(
      ([index, text]) =>
        document.querySelectorAll('[role=slider]')[Number(index)]?.ariaValueText === text,
      [place, entry],
    );

  await press('身高');
  await seeEntry(0, '170cm');
  // The panel slides in.
  await page.waitForTimeout(500);
  await press('171cm');
  await seeEntry(0, '171cm');
  const { x, y, width, height } = (await wheel(0).boundingBox())!;
  await page.mouse.move(x + width / 2, y + height / 2);
  await page.mouse.down();
  await page.mouse.move(x + width / 2, y + height / 2 - 36, { steps: 4 });
  // Held still, so that the wheel does not roll on.
  await page.waitForTimeout(200);
  await page.mouse.up();
  await seeEntry(0, '172cm');
  await page.mouse.wheel(0, 20_000);
  await seeEntry(0, '230cm');
  await press('确定');
  await see('230cm');

  await press('出生日期');
  await seeEntry(0, '1986年');
  const today = await page.evaluate(() => {
    const now = new Date();
    return [`${now.getFullYear()}年`, `${now.getMonth() + 1}月`, `${now.getDate()}日`];
  });
  for (const place of [0, 1, 2]) {
    await wheel(place).press('End');
    await page.waitForFunction(
      ([index, isYear]) => {
        const { ariaValueNow, ariaValueMax, ariaValueText } =
          document.querySelectorAll('[role=slider]')[Number(index)];
        return ariaValueNow === ariaValueMax || ariaValueText === isYear;
      },
      [place, today[place]],
    );
  }
  await Promise.all(today.map((entry, place) => seeEntry(place, entry)));
  await press('确定');
  await see(today.join(' '));
});

journey('Pages turn by dragging and by their dots', async (visit) => {
  const { page, press, see } = visit;
  await openSection(visit, '翻页');
  await page.waitForFunction(() => document.elementFromPoint(195, 250)?.textContent === '2');
  await page.mouse.move(300, 300);
  await page.mouse.down();
  await page.mouse.move(80, 300, { steps: 8 });
  await page.mouse.up();
  await see('当前第3页');
  await press('第1页，共4页');
  await see('当前第1页');
});
