import type { List } from '@/core/api/replies';
import {
  ADD_HEALTH_RECORD_ITEM,
  DELETE_HEALTH_RECORD_ITEM,
  RESET_FINISH_TYPE,
  RESET_HEALTH_RECORD_COLLECT,
  RESET_HEALTH_RECORD_LIST,
} from '@/core/state/actionTypes';
import type { CollectedRecord } from '@/core/state/types';
import type { ApiError, ApiReply } from '@/core/types';
import { answer, answering, type Failure, type Success } from './answer';
import * as api from './healthRecords';

export const getUserHealthRecordInfo = answering(api.getUserHealthRecordInfoApi);
export const fetchUserDiagnoses = answering(api.getUserDiagnosesList);
export const postUserDiagnose = answering(api.postUserDiagnosesList);
export const editUserDiagnose = answering(api.editUserDiagnoses);
export const deleteUserDiagnose = answering(api.deleteUserDiagnoses);
export const fetchUserDiagnosesExists = answering(api.getUserDiagnosesExists);
export const fetchUserAllergenList = answering(api.getUserAllergenList);
export const addUserAllergen = answering(api.addUserAllergenApi);
export const getAllergenById = answering(api.getAllergenByIdApi);
export const updateUserAllergenById = answering(api.updateUserAllergenByIdApi);
export const deleteAllergenById = answering(api.deleteAllergenByIdApi);
export const getUserAllergenExists = answering(api.getUserAllergenExistsApi);
export const fetchGlobalSearch = answering(api.getResearchGlobalSearchApi);

/** A reply without a list calls neither callback. */
const answeringList =
  <Args extends unknown[], Item>(send: (...args: Args) => Promise<ApiReply<Partial<List<Item>>>>) =>
  (...args: [...Required<Args>, success: Success<Item[]>, failure: Failure]) => {
    const success = args.at(-2) as Success<Item[]>;
    const request = send(...(args.slice(0, -2) as Args));
    return answer(request, ({ data }) => data?.list && success(data.list), args.at(-1) as Failure);
  };

export const fetchIcdsSearch = answeringList(api.getIcdsSearch);
export const fetchAllergenSearch = answeringList(api.getAllergenSearch);
export const fetchSearchFromModule = answeringList(api.getSearchFromModuleApi);

/**
 * Stores a new health record. When only one of the two lists could be stored, `failure` is told
 * which, so that the next try sends the other alone.
 */
export const postHealthRecordCollect = (
  barcode: string,
  diagnoses: api.UserDiagnosis[],
  allergies: api.UserAllergy[],
  success: (data?: unknown) => void,
  failure: (error: ApiError | 'no params', stored?: api.StoredRecords) => void,
) => {
  if (diagnoses.length && allergies.length) {
    answer(
      api.postUserHealthRecordCollect(barcode, diagnoses, allergies),
      () => success(),
      (error: ApiError & { stored?: api.StoredRecords }) => failure(error, error.stored),
    );
  } else if (diagnoses.length) postUserDiagnose(barcode, diagnoses, success, failure);
  else if (allergies.length) answering(api.postUserAllergens)(barcode, allergies, success, failure);
  else failure('no params');
};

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
/** Empties the list of the record. */
export const resetGeneRelation = () => ({ type: RESET_HEALTH_RECORD_LIST });
