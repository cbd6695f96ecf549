/** @jest-environment node */
import { divisions } from '@/components/areaPicker/divisions';
import { createPhone } from '../testing';

test('every city that the app carries has districts, so that each address gets its three levels', async () => {
  const { gateway } = createPhone();
  const cities = divisions.flatMap(({ code, children = [] }) =>
    children.filter((city) => city.code !== '0').map((city) => `${code}_${city.code}`),
  );
  expect(cities).toEqual(expect.arrayContaining(['11_1101', '50_5002', '81_8101']));
  for (const path of cities) {
    const reply = await gateway.request(`/static/address/snippets/${path}.json`);
    const [whole, district] = await reply.json();
    expect([whole.code, district.code.slice(0, -2)]).toEqual(['0', path.slice(3)]);
  }
  expect((await gateway.request('/static/address/snippets/99.json')).status).toBe(404);
});
