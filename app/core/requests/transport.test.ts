import { environment } from '@/core/environment';
import { fakeService } from './fakeService';
import { transmit } from './transport';

it('gives a release only encrypted addresses', async () => {
  const service = fakeService();
  const bodyFor = (scheme: string) => ({
    avatar: `${scheme}://pictures.test/a.png`,
    content: JSON.stringify({ html: `<img src="${scheme}://pictures.test/b.png">` }),
    said: 'see http://pictures.test',
  });
  service.answer = () => ({ body: bodyFor('http') });
  const ask = async () =>
    (await transmit({ method: 'GET', url: 'https://service.test/', headers: {} })).body;
  expect(await ask()).toEqual(bodyFor('http'));
  jest.replaceProperty(environment, 'isRelease', true);
  expect(await ask()).toEqual(bodyFor('https'));
});
