import { networkError } from '@/core/requests/apiError';
import {
  addUserAllergenApi,
  getUserAllergenExistsApi,
  getUserDiagnosesExists,
  postUserAllergens,
  postUserDiagnosesList,
} from '../api/healthRecords';
import { createRecordStoring } from './storing';

jest.mock('../api/healthRecords');
const postDiagnoses = jest.mocked(postUserDiagnosesList);
const postAllergies = jest.mocked(postUserAllergens);
const result = (isThere: boolean): any => ({ code: 0, data: { result: isThere } });

const diagnoses = [{ diseaseName: '哮喘' }, { diseaseName: '痛风' }];
const allergies = [{ allergenName: '花粉' }, { allergenName: '虾' }];
const entries = { barcode: 'K1', diagnoses, allergies };
const refused = { errorCode: 3000, errorMsg: '服务器繁忙' };

const setStored = (...names: string[]) => {
  const exists = async (_barcode: string, name: string) => result(names.includes(name));
  jest.mocked(getUserDiagnosesExists).mockImplementation(exists);
  jest.mocked(getUserAllergenExistsApi).mockImplementation(exists);
};

beforeEach(() => jest.resetAllMocks());

test('a second try sends only what the first has not stored', async () => {
  const store = createRecordStoring();
  postAllergies.mockRejectedValueOnce(refused);
  await expect(store(entries)).rejects.toEqual(refused);

  setStored('哮喘', '痛风', '花粉');
  await store(entries);
  expect(postDiagnoses).toHaveBeenCalledTimes(1);
  expect(postAllergies).toHaveBeenCalledTimes(1);
  expect(jest.mocked(addUserAllergenApi).mock.calls).toEqual([['K1', '虾', {}]]);
});

test('what is stored counts as stored though the answer got lost', async () => {
  postDiagnoses.mockRejectedValueOnce(networkError);
  setStored('哮喘', '痛风', '花粉', '虾');
  await expect(createRecordStoring()(entries)).resolves.toMatchObject({ result: true });
});

test('nothing is sent while nobody can say what is there', async () => {
  const store = createRecordStoring();
  postDiagnoses.mockRejectedValueOnce(networkError);
  jest.mocked(getUserDiagnosesExists).mockRejectedValue(networkError);
  await expect(store(entries)).rejects.toMatchObject({ isUnknown: true });
  await expect(store(entries)).rejects.toMatchObject({ errorCode: networkError.errorCode });
  expect(postDiagnoses).toHaveBeenCalledTimes(1);
});
