import { appStorage } from '@/core/storage';
import { stateStore } from './store';

const inMemory = new Map<string, unknown>();

/**
 * Keeps what takes a user long, such as a binding or the answers to a questionnaire, beyond the end
 * of the session: an expired one empties every store. Only the same user can read it again. It is kept
 * in memory only, and a logout deletes it.
 *
 *     const draft = userWork<Answers>(`questionnaire ${id}`);
 *     const [answers, setAnswers] = useState(() => draft.read() ?? {});
 *     useEffect(() => draft.keep(answers), [answers]);
 *
 * Once it is sent, `forget` it.
 */
export const userWork = <Work>(name: string, works = inMemory) => {
  const getKey = () => `${stateStore.getState().user.userId} ${name}`;
  return {
    keep: (work: Work) => {
      if (stateStore.getState().user.userId) works.set(getKey(), work);
    },
    read: () => works.get(getKey()) as Work | undefined,
    forget: () => {
      works.delete(getKey());
    },
  };
};

const storageKey = 'userWork';
const onDevice = new Map<string, unknown>();

/** The same for small work that is also stored on the device, where `readStoredWork` finds it. */
export const storedWork = <Work>(name: string) => {
  const { keep, read } = userWork<Work>(name, onDevice);
  return {
    read,
    keep: (work: Work) => {
      keep(work);
      appStorage.save({ key: storageKey, data: [...onDevice] }).catch(() => {});
    },
  };
};

export const readStoredWork = () =>
  appStorage
    .load<[string, unknown][]>({ key: storageKey })
    .then((left) => {
      for (const [key, work] of left) if (!onDevice.has(key)) onDevice.set(key, work);
    })
    .catch(() => {});

export const forgetAllWork = () => {
  inMemory.clear();
  onDevice.clear();
  appStorage.remove({ key: storageKey }).catch(() => {});
};
