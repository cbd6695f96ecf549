import { resetReport } from '@/core/api/personActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import {
  changeDiseaseListUpdateState,
  changeMedicineClassifyUpdateState,
  fetchDiseaseList,
  fetchMedicineClassify,
  fetchMedicineClassifyV2,
  fetchMedicineList,
  leaveMedicineList,
} from './moduleLists';

const { dispatch, getState } = stateStore;
const getReport = () => getState().report;

const choose = (barcode: string) => {
  dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: barcode,
    currentBarcode: barcode,
    currentPerson: person(barcode, [kit(barcode)]),
  });
  dispatch(resetReport());
};

let service: ReturnType<typeof fakeService>;
/** Lets the replies go, in the order of their requests. */
let held: (() => void)[];
const asked = () => service.requests.map(({ url }) => decodeURIComponent(url.pathname));
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => {
  held = [];
  service = fakeService();
  service.answer = async ({ url }) => ({
    body: {
      code: 0,
      data: { list: [{ id: `${url.searchParams.get('barcode')} ${url.pathname}` }] },
    },
  });
  choose('a1');
});

const holdReplies = () => {
  const { answer } = service;
  service.answer = async (request) => {
    await new Promise<void>((resolve) => held.push(resolve));
    return answer(request);
  };
};

test('a list is asked for once, again after a failure or when it was empty, and never shows under another barcode', async () => {
  const { answer } = service;
  service.answer = () => ({ status: 500, body: { code: 5000 } });
  await dispatch(fetchDiseaseList());
  expect(getReport().diseaseList).toEqual({ loading: false, data: 5000 });
  for (const data of [{ list: [] }, { list: null, overview: {} }]) {
    service.answer = () => ({ body: { code: 0, data } });
    await dispatch(fetchDiseaseList());
    expect(getReport().diseaseList.loading).toBe(false);
  }
  service.answer = answer;
  await dispatch(fetchDiseaseList());
  await dispatch(fetchDiseaseList());
  expect(getReport().diseaseList.data.list).toHaveLength(1);
  expect(service.requests).toHaveLength(4);

  choose('b1');
  holdReplies();
  const late = dispatch(fetchDiseaseList());
  await settle();
  choose('c1');
  held[0]();
  await late;
  expect(getReport().diseaseList.data).toEqual({});
});

test('drugs never show under another class, however fast one goes from class to class', async () => {
  const { answer } = service;
  const drugs = () => getReport().medicineList.data.list?.[0].id ?? '';
  await dispatch(fetchMedicineList('镇痛'));
  // The next class opens while the screen of the first still slides away.
  const next = dispatch(fetchMedicineList('抗感染'));
  expect(drugs()).toBe('');
  dispatch(leaveMedicineList('镇痛'));
  await next;
  expect(decodeURIComponent(drugs())).toContain('抗感染');
  dispatch(leaveMedicineList('抗感染'));
  expect(drugs()).toBe('');

  holdReplies();
  const late = dispatch(fetchMedicineList('镇痛'));
  await settle();
  dispatch(leaveMedicineList('镇痛'));
  service.answer = answer;
  await dispatch(fetchMedicineList('代谢'));
  held[0]();
  await late;
  expect(decodeURIComponent(drugs())).toContain('代谢');
});

test('the drug classes of both generations share what came first', async () => {
  await dispatch(fetchMedicineClassifyV2());
  await dispatch(fetchMedicineClassify());
  expect(asked()).toEqual(['/v4/report/drug/class']);
});

test('each opening takes one mark from its item alone', () => {
  const marked = { hasNewUpdate: true, undetected: -1 };
  const list = [
    { id: '1', categoryId: 'x', ...marked },
    { id: '2', categoryId: 'y', ...marked },
  ];
  dispatch({ type: 'RECEIVE_DISEASE_LIST', diseaseList: { list, overview: 1 } });
  dispatch({ type: 'RECEIVE_MEDICINE_CLASSIFY', medicineClassifyData: { list } });

  dispatch(changeDiseaseListUpdateState('1'));
  const [first, second] = getReport().diseaseList.data.list;
  expect(first).toMatchObject({ hasNewUpdate: false, undetected: -1 });
  expect(second).toBe(list[1]);
  dispatch(changeDiseaseListUpdateState('1'));
  expect(getReport().diseaseList.data.list[0]).toMatchObject({ undetected: 0 });

  dispatch(changeMedicineClassifyUpdateState('y'));
  expect(getReport().medicineClassify.data.list.map((one: any) => one.hasNewUpdate)).toEqual([
    true,
    false,
  ]);
});
