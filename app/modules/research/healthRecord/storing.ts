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
    const { diseaseName, diagnoseInfo: { diagnoseAge } = {} } = diagnosis;
    const { id, diagnoseInfo } =
      diseases?.data?.list?.find((one) => one.diseaseName === diseaseName) ?? {};
    if (!id) newDiseases.push(diagnosis);
    else if (diagnoseAge !== undefined && diagnoseAge !== diagnoseInfo?.diagnoseAge) {
      work.push(() => editUserDiagnoses(barcode, id, diagnoseAge));
    }
  }
  if (newDiseases.length) work.push(() => postUserDiagnosesList(barcode, newDiseases));

  const newAllergies: UserAllergy[] = [];
  for (const allergy of allergies) {
    const { allergenName, allergyInfo = {} } = allergy;
    const { initialOccuranceAge, allergySymptoms = [] } = allergyInfo;
    const { id, allergyInfo: stored } =
      allergens?.data?.list?.find((one) => one.allergenName === allergenName) ?? {};
    if (!id) newAllergies.push(allergy);
    else if (!compareStructural(essence(stored), essence(allergyInfo))) {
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
