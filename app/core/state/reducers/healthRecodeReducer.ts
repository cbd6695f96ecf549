import { createInitialState } from '../initialState';
import type { HealthRecordState } from '../types';
import { sliceReducer } from './sliceReducer';

const initial = () => createInitialState().healthRecord;

const changeCollection = (
  slice: HealthRecordState,
  index: number,
  change: (items: any[]) => any[],
): HealthRecordState => ({
  ...slice,
  collect: slice.collect.map((items, position) => (position === index ? change(items) : items)),
});

export const healthRecodeReducer = sliceReducer(initial, {
  FETCH_HEALTH_RECORD_LIST: (slice, { list, count }) => ({ ...slice, list, count }),
  RESET_HEALTH_RECORD_LIST: (slice) => ({ ...slice, list: [] }),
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
