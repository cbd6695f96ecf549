import { sendSurely } from '@/core/requests/sendSurely';
import {
  addUserAllergenApi,
  getUserAllergenExistsApi,
  getUserDiagnosesExists,
  postUserAllergens,
  postUserDiagnosesList,
  type UserAllergy,
  type UserDiagnosis,
} from '../api/healthRecords';

interface NewEntries {
  barcode: string;
  diagnoses: UserDiagnosis[];
  allergies: UserAllergy[];
}

/** Those that the record doesn't hold yet. */
const findMissing = async ({ barcode, diagnoses, allergies }: NewEntries): Promise<NewEntries> => {
  const [diseases, allergens] = await Promise.all([
    Promise.all(diagnoses.map((one) => getUserDiagnosesExists(barcode, one.diseaseName))),
    Promise.all(allergies.map((one) => getUserAllergenExistsApi(barcode, one.allergenName))),
  ]);
  return {
    barcode,
    diagnoses: diagnoses.filter((_, index) => !diseases[index].data?.result),
    allergies: allergies.filter((_, index) => !allergens[index].data?.result),
  };
};

const post = async ({ barcode, diagnoses, allergies }: NewEntries) => {
  const [{ allergenName = '', allergyInfo = {} } = {}] = allergies;
  const outcomes = await Promise.allSettled([
    diagnoses.length && postUserDiagnosesList(barcode, diagnoses),
    allergies.length > 1 && postUserAllergens(barcode, allergies),
    allergies.length === 1 && addUserAllergenApi(barcode, allergenName, allergyInfo),
  ]);
  for (const outcome of outcomes) if (outcome.status === 'rejected') throw outcome.reason;
};

/** Stores new entries of a health record. Make one for each form: it remembers its tries. */
export const createRecordStoring = () => {
  let isFirstTry = true;
  return sendSurely({
    send: async (entries: NewEntries) => {
      // One of two kinds may have been stored before the other was refused.
      const missing = isFirstTry ? entries : await findMissing(entries);
      isFirstTry = false;
      await post(missing);
      return true;
    },
    find: async (entries) => {
      const { diagnoses, allergies } = await findMissing(entries);
      return diagnoses.length || allergies.length ? undefined : true;
    },
  });
};
