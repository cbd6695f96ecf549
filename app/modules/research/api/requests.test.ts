import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { stateStore } from '@/core/state/store';
import { questionnaireStore } from '../state/QuestionnaireStore';
import { randomQuestionStore } from '../state/RandomQuestionStore';
import { changeListReadStatus, fetchQuestionnaireList, isConsentMissing } from './questionnaires';
import { fetchRandomQuestionnAnsweredList, getLittleQuestionList } from './quickQuestions';

jest.mock('@/core/requests/mainHttpClient', () => ({
  mainHttpClient: { get: jest.fn(), post: jest.fn() },
}));
jest.mock('@/platform/device', () => ({ device: { buildNumber: 300 } }));

const get = jest.mocked(mainHttpClient.get);
const reply = (data: unknown) => ({ code: 0, data }) as never;
const entries = (ids: string) => [...ids].map((id) => ({ id }));
const ids = (list: { id: string }[]) => list.map(({ id }) => id).join('');
const success = jest.fn();
const failure = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  questionnaireStore.reset();
  randomQuestionStore.reset();
});

test('pages of questionnaires add up, and an empty first page empties the list', async () => {
  const load = async (page: number, list: string) => {
    get.mockResolvedValueOnce(reply({ list: entries(list), count: 9 }));
    await fetchQuestionnaireList('K1', page, 10, success, failure);
    return ids(questionnaireStore.questionnaireList);
  };
  expect(await load(0, 'ab')).toBe('ab');
  expect(await load(1, 'bcc')).toBe('abc');
  expect(ids(success.mock.lastCall[0])).toBe('bcc');
  expect(await load(2, '')).toBe('abc');
  expect(await load(0, '')).toBe('');
  expect(questionnaireStore.count).toBe(9);

  get.mockResolvedValueOnce(reply({}));
  await fetchQuestionnaireList('K1', 0, 10, success, failure);
  expect(success).toHaveBeenLastCalledWith([]);
  get.mockResolvedValueOnce(reply({ list: 'none' }));
  await fetchQuestionnaireList('K1', 0, 10, success, failure);
  expect(failure.mock.lastCall[0].message).toBe('questionnaireList必须是数组');
});

test('a late list is stored after a change of kit, but not after a change of person', async () => {
  const detections = [{ barcode: 'K1', product: { type: 'GENETIC' } }, { barcode: 'K2' }];
  const change = (userInfo: object) => stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo });
  const loadDuring = async (userInfo: object) => {
    let settle = (_: never) => {};
    const coming = new Promise<never>((resolve) => (settle = resolve));
    get.mockReturnValueOnce(coming).mockReturnValueOnce(coming);
    const loading = [
      fetchQuestionnaireList('K1', 0, 10, success, failure),
      getLittleQuestionList('K1', 6, success, failure),
    ];
    change(userInfo);
    const list = [{ id: 'a', minAppSupportVersion: 300 }];
    settle(reply({ list, count: 1, remainingCount: 1 }));
    await Promise.all(loading);
    return ids([
      ...questionnaireStore.questionnaireList,
      ...randomQuestionStore.randomQuestionList,
    ]);
  };
  change({
    currentPersonId: 'p',
    currentBarcode: 'K1',
    sctPersonList: [{ id: 'p', detections }],
  });
  expect(await loadDuring({ currentBarcode: 'K2' })).toBe('aa');
  expect(questionnaireStore.count).toBe(1);
  questionnaireStore.reset();
  success.mockClear();
  expect(await loadDuring({ currentPersonId: 'q', sctPersonList: [] })).toBe('');
  expect(success).not.toHaveBeenCalled();
});

test.each([
  ['', true],
  [undefined, true],
  ['7', false],
])('with the id %p, the consent is missing: %p', async (id, isMissing) => {
  get.mockResolvedValueOnce(reply({ id }));
  expect(await isConsentMissing('K1')).toBe(isMissing);
});

test('opening a questionnaire marks it as read, unless it is finished', () => {
  questionnaireStore.initQuestionnaireList([
    { id: 'a', status: 1 },
    { id: 'b', status: 2 },
  ]);
  for (const id of ['a', 'b', 'other']) changeListReadStatus(id);
  expect(questionnaireStore.questionnaireList.map(({ status }) => status)).toEqual([3, 2]);
});

test('quick questions for a newer app are left out', async () => {
  const list = [299, 300, 301, undefined].map((minAppSupportVersion, index) => ({
    id: String(index),
    minAppSupportVersion,
  }));
  get.mockResolvedValueOnce(reply({ list, remainingCount: 2 }));
  await getLittleQuestionList('K1', 6, success);
  expect(ids(randomQuestionStore.randomQuestionList)).toBe('01');
  expect(success.mock.lastCall[0].list).toBe(list);
  get.mockResolvedValueOnce(reply({ list: [], remainingCount: 'x' }));
  await getLittleQuestionList('K1', 6, success, failure);
  expect(failure).toHaveBeenCalledTimes(1);
  expect(randomQuestionStore).toMatchObject({ remainingCount: 2, randomQuestionList: [] });

  for (const page of ['ab', '']) {
    get.mockResolvedValueOnce(reply({ list: entries(page), count: page.length }));
    await fetchRandomQuestionnAnsweredList('K1', 0, 10, success, failure);
    expect(ids(randomQuestionStore.randomQuestionAnsweredList)).toBe(page);
  }
});
