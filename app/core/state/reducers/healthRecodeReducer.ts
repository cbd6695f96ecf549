import { createInitialState } from '../initialState';
import type { CollectedRecord, HealthRecordState } from '../types';
import { sliceReducer } from './sliceReducer';

const initial = () => createInitialState().healthRecord;

const changeCollection = (
  slice: HealthRecordState,
  index: number,
  change: (items: CollectedRecord[]) => CollectedRecord[],
): HealthRecordState => ({
  ...slice,
  collect: slice.collect.map((items, position) => (position === index ? change(items) : items)),
});

interface CollectedItem {
  /** The collection: 0 and 1 hold diseases, 2 allergens. */
  idx: number;
  value: CollectedRecord;
}

export interface HealthRecordActions {
  ADD_HEALTH_RECORD_ITEM: CollectedItem;
  DELETE_HEALTH_RECORD_ITEM: CollectedItem;
  RESET_HEALTH_RECORD_COLLECT: object;
  RESET_FINISH_TYPE: { finishType: number };
}

export const healthRecodeReducer = sliceReducer<HealthRecordState, HealthRecordActions>(initial, {
  ADD_HEALTH_RECORD_ITEM: (slice, { idx, value }) =>
    changeCollection(slice, idx, (items) => [...items, value]),
  DELETE_HEALTH_RECORD_ITEM: (slice, { idx, value }) => {
    const name = idx === 2 ? 'allergenName' : 'diseaseName';
    return changeCollection(slice, idx, (items) =>
      items.filter((item) => item[name] !== value[name]),
    );
  },
  RESET_HEALTH_RECORD_COLLECT: (slice) => ({ ...slice, collect: initial().collect }),
  RESET_FINISH_TYPE: (slice, { finishType }) => ({ ...slice, finishType }),
});
