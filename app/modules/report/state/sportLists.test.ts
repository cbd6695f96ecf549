import { resetReport } from '@/core/api/personActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import {
  fetchFitnessClassifyList,
  fetchPregnancyGeneral,
  leaveFitnessClassifyList,
  resetPregnancyGeneral,
} from './sportLists';

const { dispatch, getState } = stateStore;
const getReport = () => getState().report;

const choose = (currentBarcode: string) => {
  dispatch({ type: 'SAVE_USER_INFO', userInfo: { currentBarcode } });
  dispatch(resetReport());
};

let service: ReturnType<typeof fakeService>;
const reply = (data: object) => ({ body: { code: 0, data } });
const asked = () => service.requests.map(({ url }) => url.pathname + url.search.split('&')[0]);

beforeEach(() => {
  service = fakeService();
  choose('a1');
});

test('the pregnancy class comes in two steps, both for the barcode that was asked for', async () => {
  const items = [{ id: '1', name: '叶酸' }];
  service.answer = ({ url }) => {
    if (url.pathname.endsWith('/class')) return reply({ list: [{ id: 'a/b' }, { id: 'c' }] });
    return reply({ items });
  };
  await dispatch(fetchPregnancyGeneral());
  await dispatch(fetchPregnancyGeneral());
  expect(getReport().pregnancyGeneral).toEqual({ loading: false, data: { items } });
  expect(asked()).toEqual([
    '/v3/report/pregnancy/class?barcode=a1',
    '/v3/report/pregnancy/class/a%2Fb?barcode=a1',
  ]);

  dispatch(resetPregnancyGeneral());
  const late = dispatch(fetchPregnancyGeneral());
  choose('b1');
  await late;
  expect(getReport().pregnancyGeneral.data).toEqual({});
  expect(asked().at(-1)).toContain('barcode=a1');
});

test.each([
  [reply({ list: [] }), undefined],
  [reply({}), undefined],
  [{ status: 500, body: { code: 5003 } }, 5003],
])('without a pregnancy class there is nothing to show: %j', async (answer, data) => {
  service.answer = () => answer;
  await dispatch(fetchPregnancyGeneral());
  expect(getReport().pregnancyGeneral).toEqual({ loading: false, data });
  expect(service.requests).toHaveLength(1);
});

test('a sport class that was left before its reply does not show under the next', async () => {
  const held: (() => void)[] = [];
  service.answer = async ({ url }) => {
    await new Promise<void>((resolve) => held.push(resolve));
    return reply({ id: url.pathname.split('/').at(-1) });
  };
  const first = dispatch(fetchFitnessClassifyList('1'));
  const second = dispatch(fetchFitnessClassifyList('2'));
  dispatch(leaveFitnessClassifyList('1'));
  await new Promise((resolve) => setTimeout(resolve, 5));
  for (const release of held.reverse()) release();
  await Promise.all([first, second]);
  expect(getReport().fitnessClassifyList).toEqual({ loading: false, data: { id: '2' } });
  dispatch(leaveFitnessClassifyList('2'));
  expect(getReport().fitnessClassifyList).toEqual({ loading: true, data: {} });
});
