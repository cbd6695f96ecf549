import { keyValueStorage } from './keyValueStorage';
import { getStoredId } from './storedId';

test('a phone without room still has an id, the same for the whole run', async () => {
  jest.spyOn(keyValueStorage, 'setItem').mockRejectedValue(new Error('full'));
  const id = await getStoredId();
  expect(id).toMatch(/^[\da-f-]{36}$/);
  expect(await getStoredId()).toBe(id);
});
