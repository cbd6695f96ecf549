import { networkError } from '@/core/requests/apiError';
import {
  addUserAllergenApi,
  editUserDiagnoses,
  getUserAllergenList,
  getUserDiagnosesList,
  postUserAllergens,
  postUserDiagnosesList,
} from '../api/healthRecords';
import { storeEntries } from './storing';

jest.mock('../api/healthRecords');
const postDiagnoses = jest.mocked(postUserDiagnosesList);
const postAllergies = jest.mocked(postUserAllergens);

const aged = (diseaseName: string, diagnoseAge: number) => ({
  diseaseName,
  diagnoseInfo: { diagnoseAge },
});
const diagnoses = [aged('哮喘', 7), aged('痛风', 40)];
const allergies = [{ allergenName: '花粉' }, { allergenName: '虾' }];
const entries = { barcode: 'K1', diagnoses, allergies };
const refused = { errorCode: 3000, errorMsg: '服务器繁忙' };

let stored: { id: string; diseaseName?: string; allergenName?: string }[];
const store = (...added: object[]) => {
  stored = [...stored, ...added.map((one, index) => ({ id: `${stored.length + index}`, ...one }))];
};
const answer = async (): Promise<any> => ({ code: 0, data: { list: stored } });

beforeEach(() => {
  jest.resetAllMocks();
  stored = [];
  jest.mocked(getUserDiagnosesList).mockImplementation(answer);
  jest.mocked(getUserAllergenList).mockImplementation(answer);
});

test('a second try sends only what the first has not stored, and corrects what was changed', async () => {
  postAllergies.mockRejectedValueOnce(refused);
  await expect(storeEntries(entries)).rejects.toEqual(refused);

  store(...diagnoses, allergies[0]);
  await storeEntries({ ...entries, diagnoses: [diagnoses[0], aged('痛风', 42)] });
  expect(postDiagnoses).toHaveBeenCalledTimes(1);
  expect(jest.mocked(editUserDiagnoses).mock.calls).toEqual([['K1', '1', 42]]);
  expect(postAllergies).toHaveBeenCalledTimes(1);
  expect(jest.mocked(addUserAllergenApi).mock.calls).toEqual([['K1', '虾', {}]]);
});

test('what is stored counts as stored though the answer got lost', async () => {
  postDiagnoses.mockImplementationOnce(() => {
    store(...diagnoses, ...allergies);
    return Promise.reject(networkError);
  });
  await storeEntries(entries);
});

test('an empty record, which comes without its lists, takes its first entries', async () => {
  jest.mocked(getUserDiagnosesList).mockResolvedValue({ code: 0, data: {} } as never);
  jest.mocked(getUserAllergenList).mockResolvedValue({ code: 0 } as never);
  await storeEntries(entries);
  expect(postDiagnoses).toHaveBeenCalledWith('K1', diagnoses);
  expect(postAllergies).toHaveBeenCalledWith('K1', allergies);
});

test('nothing is sent while nobody can say what is there', async () => {
  jest.mocked(getUserDiagnosesList).mockRejectedValue(networkError);
  await expect(storeEntries(entries)).rejects.toEqual(networkError);
  expect(postDiagnoses).not.toHaveBeenCalled();
});
