import { getBarcode } from '@/core/state/selectors';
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

const getCurrentBarcode = () => getBarcode(stateStore.getState());

/** A first record takes a while: it outlasts an expired session. */
const draft = (barcode = getCurrentBarcode()) =>
  userWork<CollectedRecord[][]>(`health record ${barcode}`);

const tried = (barcode: string) =>
  userWork<ReturnType<typeof nothingTried>>(`tried health record ${barcode}`);

/** What tries to store the record have sent, though the user has gone back to an earlier step since. */
export const getTried = (barcode: string) => {
  const names = tried(barcode).read() ?? nothingTried();
  tried(barcode).keep(names);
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
export const forgetCollected = (barcode: string) => {
  if (barcode === getCurrentBarcode()) stateStore.dispatch(resetHealthRecordCollect());
  draft(barcode).forget();
  tried(barcode).forget();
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
