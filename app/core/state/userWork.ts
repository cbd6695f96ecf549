import { stateStore } from './store';

const works = new Map<string, unknown>();

/**
 * Keeps what takes a user long, such as a binding or the answers to a questionnaire, beyond the end
 * of the session: an expired one empties every store. Only the same user reads it again. It stands in
 * memory alone and goes with a logout.
 *
 *     const draft = userWork<Answers>(`questionnaire ${id}`);
 *     const [answers, setAnswers] = useState(() => draft.read() ?? {});
 *     useEffect(() => draft.keep(answers), [answers]);
 *
 * Once it is sent, `forget` it.
 */
export const userWork = <Work>(name: string) => {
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

export const forgetAllWork = () => works.clear();
