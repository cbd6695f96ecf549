import type { Outcome } from '@/core/api/replies';
import type { ApiReply } from '@/core/types';
import {
  addUserAllergenApi,
  getUserAllergenExistsApi,
  getUserDiagnosesExists,
  postUserAllergens,
  postUserDiagnosesList,
  type UserAllergy,
  type UserDiagnosis,
} from '../api/healthRecords';

/**
 * A failed try may have reached the service all the same, in whole or in part: the next one asks what
 * is there and sends only the rest.
 */
const storing = <Entry>(
  post: (barcode: string, entries: Entry[]) => Promise<unknown>,
  find: (barcode: string, entry: Entry) => Promise<ApiReply<Outcome>>,
) => {
  let isFirstTry = true;
  return async (barcode: string, entries: Entry[]) => {
    let missing = entries;
    if (!isFirstTry) {
      const found = await Promise.all(entries.map((entry) => find(barcode, entry)));
      missing = entries.filter((_, index) => !found[index].data?.result);
    }
    if (!missing.length) return;
    isFirstTry = false;
    await post(barcode, missing);
  };
};

/** Stores new entries of a health record. Make one for each form: it remembers its tries. */
export const createRecordStoring = () => {
  const storeDiagnoses = storing<UserDiagnosis>(postUserDiagnosesList, (barcode, entry) =>
    getUserDiagnosesExists(barcode, entry.diseaseName),
  );
  const storeAllergies = storing<UserAllergy>(
    (barcode, entries) => {
      const [{ allergenName, allergyInfo = {} }] = entries;
      return entries.length === 1
        ? addUserAllergenApi(barcode, allergenName, allergyInfo)
        : postUserAllergens(barcode, entries);
    },
    (barcode, entry) => getUserAllergenExistsApi(barcode, entry.allergenName),
  );
  return async (barcode: string, diagnoses: UserDiagnosis[], allergies: UserAllergy[]) => {
    const outcomes = await Promise.allSettled([
      storeDiagnoses(barcode, diagnoses),
      storeAllergies(barcode, allergies),
    ]);
    for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
  };
};
