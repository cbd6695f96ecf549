import { stateStore } from '@/core/state/store';
import { BaseStore } from './BaseStore';

/** Base of the observable stores that hold records of the current person, whichever of her kits is in use. */
export abstract class PersonStore extends BaseStore {
  constructor() {
    super();
    const getPersonId = () => stateStore.getState().user.currentPersonId;
    let last = getPersonId();
    stateStore.subscribe(() => {
      const previous = last;
      last = getPersonId();
      if (previous !== last) this.reset();
    });
  }
}
