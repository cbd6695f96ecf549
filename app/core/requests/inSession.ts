import { stateStore } from '@/core/state/store';
import { latest } from './latest';

/** For replies that go into the store: what was asked for in one session never lands in another. */
export const inSession = latest(() => stateStore.getState().user.token);
