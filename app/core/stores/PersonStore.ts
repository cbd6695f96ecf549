import { isSameChoice } from '@/core/state/accountSelectors';
import { stateStore } from '@/core/state/store';
import { BaseStore } from './BaseStore';

/** Base of the observable stores that hold records of the current person: the next one starts anew. */
export abstract class PersonStore extends BaseStore {
  constructor() {
    super();
    let last = stateStore.getState().user;
    stateStore.subscribe(() => {
      const previous = last;
      last = stateStore.getState().user;
      if (!isSameChoice(previous, last)) this.reset();
    });
  }
}
