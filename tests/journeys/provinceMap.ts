import { journey } from './harness';

journey('A touched province tells its name; the map service learns no token', async (visit) => {
  const { page, gateway, open, press, seeScreen } = visit;
  await press('同意');
  await seeScreen('auth/guide');
  await open('components/home');
  await press('地图');

  const map = page.getByLabel('中国地图').first();
  const { width, height } = (await map.boundingBox())!;
  // The names on the map itself are no `div`.
  await map.locator('svg text').first().waitFor();
  await map.click({ position: { x: width * 0.25, y: height * 0.4 } });
  await map.locator('div:text-is("新疆")').waitFor();
  await map.click({ position: { x: width * 0.5, y: height * 0.65 } });
  await map.locator('div:text-is("四川")').waitFor();

  const requests: { path: string; token: string }[] = await (
    await fetch(`${gateway}/__control/requests`)
  ).json();
  const [asked] = requests.filter(({ path }) => path.startsWith('/maps/'));
  if (asked?.token !== '') throw new Error(`The map was asked for with ${JSON.stringify(asked)}`);
});
