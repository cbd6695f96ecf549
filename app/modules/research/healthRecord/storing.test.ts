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

const diseases = [{ diseaseName: '哮喘' }, { diseaseName: '痛风' }];
const allergies = [{ allergenName: '花粉' }, { allergenName: '虾' }];
const lost = { errorCode: -1, errorMsg: '网络错误' };

beforeEach(() => jest.resetAllMocks());

test('a second try sends only what the first has not stored', async () => {
  const store = createRecordStoring();
  postAllergies.mockRejectedValueOnce(lost);
  await expect(store('K1', diseases, allergies)).rejects.toBe(lost);

  jest.mocked(getUserDiagnosesExists).mockResolvedValue(result(true));
  jest
    .mocked(getUserAllergenExistsApi)
    .mockImplementation(async (_barcode, name) => result(name === '花粉'));
  await store('K1', diseases, allergies);
  expect(postDiagnoses).toHaveBeenCalledTimes(1);
  expect(postAllergies).toHaveBeenCalledTimes(1);
  expect(jest.mocked(addUserAllergenApi).mock.calls).toEqual([['K1', '虾', {}]]);
});

test('nothing is sent while nobody can say what is there', async () => {
  const store = createRecordStoring();
  postDiagnoses.mockRejectedValueOnce(lost);
  await expect(store('K1', diseases, [])).rejects.toBe(lost);
  jest.mocked(getUserDiagnosesExists).mockRejectedValue(lost);
  await expect(store('K1', diseases, [])).rejects.toBe(lost);
  expect(postDiagnoses).toHaveBeenCalledTimes(1);
});
