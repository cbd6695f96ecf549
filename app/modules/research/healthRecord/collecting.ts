import { getCurrentPersonId } from '@/core/state/selectors';
import { stateStore } from '@/core/state/store';
import type { CollectedRecord } from '@/core/state/types';
import { userWork } from '@/core/state/userWork';
import {
  addHealthRecordItem,
  deleteHealthRecordItem,
  resetHealthRecordCollect,
} from '../api/healthRecordActions';
import { nothingTried } from './storing';

const getCollected = () => stateStore.getState().healthRecord.collect;

const getPersonId = () => getCurrentPersonId(stateStore.getState());

/** A first record takes a while: it outlasts an expired session. */
const draft = (personId = getPersonId()) =>
  userWork<CollectedRecord[][]>(`health record ${personId}`);

const tried = (personId: string) =>
  userWork<ReturnType<typeof nothingTried>>(`tried health record ${personId}`);

/** What tries to store the record have sent, though the user has gone back to an earlier step since. */
export const getTried = (personId: string) => {
  const names = tried(personId).read() ?? nothingTried();
  tried(personId).keep(names);
  return names;
};

/** Adds an entry to a step of a first record. */
export const addCollected = (entry: CollectedRecord, step: number) => {
  stateStore.dispatch(addHealthRecordItem(entry, step));
  draft().keep(getCollected());
};

export const deleteCollected = (entry: CollectedRecord, step: number) => {
  stateStore.dispatch(deleteHealthRecordItem(entry, step));
  draft().keep(getCollected());
};

/** Once it is stored or given up. By then somebody else may be current, with a record of her own. */
export const forgetCollected = (personId: string) => {
  if (personId === getPersonId()) stateStore.dispatch(resetHealthRecordCollect());
  draft(personId).forget();
  tried(personId).forget();
};

/** Goes on with what the person has added before, and tells whether there is anything. */
export const restoreCollected = () => {
  const kept = draft().read() ?? [];
  stateStore.dispatch(resetHealthRecordCollect());
  for (const [step, entries] of kept.entries()) {
    for (const entry of entries) stateStore.dispatch(addHealthRecordItem(entry, step));
  }
  return kept.some(({ length }) => length);
};
