import {
  ADD_HEALTH_RECORD_ITEM,
  DELETE_HEALTH_RECORD_ITEM,
  RESET_FINISH_TYPE,
  RESET_HEALTH_RECORD_COLLECT,
} from '@/core/state/actionTypes';
import type { CollectedRecord } from '@/core/state/types';

export const addHealthRecordItem = (value: CollectedRecord, idx: number) => ({
  type: ADD_HEALTH_RECORD_ITEM,
  value,
  idx,
});

export const deleteHealthRecordItem = (value: CollectedRecord, idx: number) => ({
  type: DELETE_HEALTH_RECORD_ITEM,
  value,
  idx,
});

export const resetFinishType = (finishType: number) => ({ type: RESET_FINISH_TYPE, finishType });
export const resetHealthRecordCollect = () => ({ type: RESET_HEALTH_RECORD_COLLECT });
