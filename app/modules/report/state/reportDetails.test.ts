import { renewReports } from '@/core/api/personActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import {
  fetchHealthRiskDetail,
  fetchNutritionDetail,
  getReportDetail,
  isDetailLoading,
  removeReportData,
  suggestFeedback,
} from './reportDetails';

const { dispatch, getState } = stateStore;
let service: ReturnType<typeof fakeService>;

const show = (currentBarcode: string) =>
  dispatch({ type: 'SAVE_USER_INFO', userInfo: { token: 'mine', isGuest: false, currentBarcode } });
const held = (id = '1') => getReportDetail(getState(), id);
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const answer = (data: unknown) => ({ body: { code: 0, data } });

beforeEach(() => {
  service = fakeService();
  dispatch({ type: 'CLEAR_STORE' });
  show('K1');
});

test('an item is merged from its requests in their order, and asked for once', async () => {
  service.answer = ({ url }) => {
    if (url.pathname.endsWith('/disease/1'))
      return answer({ genes: [], agree: 'item', me: 0, suggests: null });
    return answer(url.pathname.endsWith('/agreement') ? { agree: 'consent' } : { me: { a: 1 } });
  };
  expect(isDetailLoading(getState(), '1')).toBe(true);
  dispatch(fetchHealthRiskDetail('1'));
  await settled();
  expect(held()).toEqual({ genes: [], agree: 'consent', me: { a: 1 } });
  expect(isDetailLoading(getState(), '1')).toBe(false);
  dispatch(fetchHealthRiskDetail('1'));
  expect(service.requests).toHaveLength(3);
});

test('what comes without the item is no result, and the next visit asks again', async () => {
  service.answer = ({ url }) =>
    answer(url.pathname.endsWith('/disease/1') ? null : { agree: true, me: { a: 1 } });
  dispatch(fetchHealthRiskDetail('1'));
  await settled();
  expect([held(), isDetailLoading(getState(), '1')]).toEqual([{}, false]);
  dispatch(fetchHealthRiskDetail('1'));
  await settled();
  expect(service.requests).toHaveLength(6);
});

test('that nothing is known beside the item doesn’t take its place', async () => {
  service.answer = ({ url }) =>
    url.pathname.endsWith('/disease/1') ? answer({ name: 'x' }) : { body: { code: 2013 } };
  dispatch(fetchHealthRiskDetail('1'));
  await settled();
  expect(held()).toEqual({ name: 'x' });
});

test('one failure is the item’s code, which the next visit asks about again', async () => {
  service.answer = ({ url }) =>
    url.pathname.endsWith('/agreement') ? { body: { code: 3001 } } : answer({ genes: [] });
  dispatch(fetchHealthRiskDetail('1'));
  await settled();
  expect([held(), isDetailLoading(getState(), '1')]).toEqual([3001, false]);

  service.answer = () => answer({ name: 'x' });
  dispatch(fetchHealthRiskDetail('1'));
  expect(isDetailLoading(getState(), '1')).toBe(true);
  await settled();
  expect(held()).toEqual({ name: 'x' });
});

test.each([
  ['another barcode', () => show('K2')],
  ['what may have changed', () => dispatch(renewReports())],
  ['another session', () => dispatch({ type: 'CLEAR_STORE' })],
])('a reply from before does not stand for %s', async (_, change) => {
  service.answer = () => answer({ name: 'x' });
  dispatch(fetchNutritionDetail('1'));
  change();
  await settled();
  expect(getState().reportDetail).toEqual({});
  expect(isDetailLoading(getState(), '1')).toBe(true);

  dispatch(fetchNutritionDetail('1'));
  await settled();
  expect(held()).toEqual({ name: 'x' });
  expect(isDetailLoading(getState(), '1')).toBe(false);
});

test('an id from a link can’t lead the request elsewhere', async () => {
  service.answer = () => answer({ name: 'x' });
  dispatch(fetchNutritionDetail('../../user/me?x='));
  dispatch(fetchNutritionDetail('..'));
  await settled();
  expect(service.requests.map(({ url }) => url.pathname)).toEqual([
    '/v3/report/nutrition/..%2F..%2Fuser%2Fme%3Fx%3D',
  ]);
  expect(isDetailLoading(getState(), '..')).toBe(false);
});

test('a vote changes only a held item, and a failed one takes nothing back', async () => {
  service.answer = () => answer({ name: 'x', feedback: {} });
  dispatch(fetchNutritionDetail('1'));
  await settled();

  await dispatch(suggestFeedback('1', 'nutrition', 'x', false));
  expect(service.requests.at(-1)?.url.searchParams.get('barcode')).toBe('K1');
  expect(held()).toEqual({ name: 'x', feedback: { like: false } });

  service.answer = () => ({ body: { code: 3001 } });
  await dispatch(suggestFeedback('1', 'nutrition', 'x', true));
  expect(held().feedback).toEqual({ like: false });

  service.answer = () => answer(null);
  const vote = dispatch(suggestFeedback('1', 'nutrition', 'x', true));
  dispatch(removeReportData('1'));
  await vote;
  expect(held()).toBeUndefined();
  expect(isDetailLoading(getState(), '1')).toBe(true);
});
