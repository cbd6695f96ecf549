import { keyValueStorage } from '@/platform/keyValueStorage';
import { secretStorage } from '@/platform/secretStorage';
import { appStorage } from './storage';

jest.mock('@/platform/secretStorage', () => {
  const secrets = new Map<string, string>();
  return {
    secretStorage: {
      getItem: async (key: string) => secrets.get(key) ?? null,
      setItem: async (key: string, value: string) => void secrets.set(key, value),
      removeItem: async (key: string) => void secrets.delete(key),
    },
  };
});

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a text', ''],
  ['a number', 0],
  ['a flag', false],
  ['a list', [1, { a: null }]],
  ['a record', { 名字: '小明', list: [] }],
])('reads back %s', async (_, data) => {
  await appStorage.save({ key: 'entry', data });
  expect(await appStorage.load({ key: 'entry' })).toEqual(data);
});

test('what is missing, removed or damaged rejects, in a batch too', async () => {
  await appStorage.save({ key: 'one', data: 1 });
  await appStorage.save({ key: 'two', data: 2 });
  expect(await appStorage.getBatchData([{ key: 'two' }, { key: 'one' }])).toEqual([2, 1]);

  await appStorage.remove({ key: 'two' });
  await expect(appStorage.load({ key: 'two' })).rejects.toThrow('two');
  await expect(appStorage.getBatchData([{ key: 'one' }, { key: 'two' }])).rejects.toThrow('two');

  await keyValueStorage.setItem('one', '{"broken');
  await expect(appStorage.load({ key: 'one' })).rejects.toThrow();
});

test('the token is kept in the secret storage alone', async () => {
  await appStorage.save({ key: 'token', data: 'secret' });
  expect(await keyValueStorage.getItem('token')).toBeNull();
  expect(await secretStorage.getItem('token')).toContain('secret');
  expect(await appStorage.getBatchData([{ key: 'token' }])).toEqual(['secret']);
});

test('of overlapping writes the later call wins, and a failed one holds nothing up', async () => {
  const write = keyValueStorage.setItem;
  jest
    .spyOn(keyValueStorage, 'setItem')
    .mockImplementationOnce(async (key, value) => {
      await new Promise((resolve) => setTimeout(resolve, 20));
      await write(key, value);
    })
    .mockRejectedValueOnce(new Error('full'));
  const slow = appStorage.save({ key: 'entry', data: 'early' });
  const failing = appStorage.save({ key: 'entry', data: 'lost' });
  appStorage.save({ key: 'entry', data: 'late' });
  expect(await appStorage.load({ key: 'entry' })).toBe('late');
  await slow;
  await expect(failing).rejects.toThrow('full');
});
