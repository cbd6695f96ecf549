import type { AppAction, AppThunk } from '@/core/state/types';

interface SingleClass {
  reset: () => AppAction;
  load: (id: string) => AppThunk<Promise<void> | undefined>;
}

/**
 * For a place in the store that holds one class of items at a time: what belongs to one must never
 * show under the name of another.
 */
export const singleClass = ({ reset, load }: SingleClass) => {
  let held: string | undefined;
  return {
    fetch:
      (id: string): AppThunk<Promise<void> | undefined> =>
      (dispatch) => {
        if (held !== id) dispatch(reset());
        held = id;
        return dispatch(load(id));
      },
    /** A screen goes only after it has slid away: by then the next class may be open. */
    leave:
      (id: string): AppThunk =>
      (dispatch) => {
        if (held === id) dispatch(reset());
      },
  };
};
