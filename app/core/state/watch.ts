import { stateStore } from './store';
import type { UserState } from './types';

/** Reacts to each change of a field of the session. */
export const watch = <Field extends keyof UserState>(
  field: Field,
  react: (value: UserState[Field], previous: UserState[Field]) => void,
) => {
  let last = stateStore.getState().user[field];
  stateStore.subscribe(() => {
    const previous = last;
    last = stateStore.getState().user[field];
    if (last !== previous) react(last, previous);
  });
};
