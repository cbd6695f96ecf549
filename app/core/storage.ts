import { keyValueStorage } from '@/platform/keyValueStorage';
import { secretStorage } from '@/platform/secretStorage';
import { inOrder } from './inOrder';

interface StorageKey {
  key: string;
}

const backendOf = (key: string) => (key === 'token' ? secretStorage : keyValueStorage);

const queues = new Map<string, ReturnType<typeof inOrder>>();

/** Overlapping calls for one key take effect in the order of the calls; keys don't wait for others. */
const inTurn = <Result>(key: string, task: () => Promise<Result>) => {
  const run = queues.get(key) ?? inOrder();
  queues.set(key, run);
  return run(task);
};

/** What the app keeps on the device. Entries never expire. */
export const appStorage = {
  async save({ key, data }: StorageKey & { data: unknown }): Promise<void> {
    const text = JSON.stringify(data ?? null);
    await inTurn(key, () => backendOf(key).setItem(key, text));
  },

  /** Rejects when nothing readable is stored under the key. */
  async load<Data = any>({ key }: StorageKey): Promise<Data> {
    const text = await inTurn(key, () => backendOf(key).getItem(key));
    if (text === null) throw new Error(`Nothing is stored under "${key}"`);
    return JSON.parse(text);
  },

  async remove({ key }: StorageKey): Promise<void> {
    await inTurn(key, () => backendOf(key).removeItem(key));
  },

  /** The data of all keys in the order asked; rejects if one of them can't be loaded. */
  getBatchData: (keys: StorageKey[]): Promise<any[]> => Promise.all(keys.map(appStorage.load)),
};
