import { compareStructural } from 'mobx';
import {
  type AllergyInfo,
  addUserAllergenApi,
  editUserDiagnoses,
  getUserAllergenList,
  getUserDiagnosesList,
  postUserAllergens,
  postUserDiagnosesList,
  type UserAllergy,
  type UserDiagnosis,
  updateUserAllergenByIdApi,
  wholeRecord,
} from '../api/healthRecords';

interface NewEntries {
  barcode: string;
  diagnoses: UserDiagnosis[];
  allergies: UserAllergy[];
}

const essence = ({ initialOccuranceAge, allergySymptoms = [] }: AllergyInfo = {}) => [
  initialOccuranceAge,
  ...allergySymptoms.map(({ symptomDesc }) => symptomDesc),
];

/** Requests after which the record holds these entries just so: an earlier try may have stored some. */
const findWork = async ({ barcode, diagnoses, allergies }: NewEntries) => {
  const [diseases, allergens] = await Promise.all([
    diagnoses.length ? getUserDiagnosesList(barcode, 0, wholeRecord) : undefined,
    allergies.length ? getUserAllergenList(barcode, 0, wholeRecord) : undefined,
  ]);
  const work: (() => Promise<unknown>)[] = [];

  const newDiseases: UserDiagnosis[] = [];
  for (const diagnosis of diagnoses) {
    const stored = diseases?.data?.list.find((one) => one.diseaseName === diagnosis.diseaseName);
    const age = diagnosis.diagnoseInfo?.diagnoseAge;
    if (!stored) newDiseases.push(diagnosis);
    else if (stored.id && age !== undefined && age !== stored.diagnoseInfo?.diagnoseAge) {
      const { id } = stored;
      work.push(() => editUserDiagnoses(barcode, id, age));
    }
  }
  if (newDiseases.length) work.push(() => postUserDiagnosesList(barcode, newDiseases));

  const newAllergies: UserAllergy[] = [];
  for (const allergy of allergies) {
    const stored = allergens?.data?.list.find((one) => one.allergenName === allergy.allergenName);
    const { initialOccuranceAge, allergySymptoms = [] } = allergy.allergyInfo ?? {};
    if (!stored) newAllergies.push(allergy);
    else if (
      stored.id &&
      !compareStructural(essence(stored.allergyInfo), essence(allergy.allergyInfo))
    ) {
      const { id } = stored;
      work.push(() => updateUserAllergenByIdApi(barcode, initialOccuranceAge, allergySymptoms, id));
    }
  }
  const [{ allergenName, allergyInfo = {} } = { allergenName: '' }, ...more] = newAllergies;
  if (more.length) work.push(() => postUserAllergens(barcode, newAllergies));
  else if (allergenName) work.push(() => addUserAllergenApi(barcode, allergenName, allergyInfo));
  return work;
};

/** Stores new entries of a health record, each once, however often this is tried. */
export const storeEntries = async (entries: NewEntries) => {
  const work = await findWork(entries);
  const outcomes = await Promise.allSettled(work.map((send) => send()));
  const failure = outcomes.find(({ status }) => status === 'rejected');
  if (failure?.status !== 'rejected') return;
  // The answer may have got lost after all was stored.
  const rest = await findWork(entries).catch(() => work);
  if (rest.length) throw failure.reason;
};
