import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from './navigator';
import {
  getReportDetailRoute,
  getReportModule,
  reportCategoryMap,
  reportCategoryMapV2,
} from './reportModules';

const product = (isOnlineProduct: boolean) => ({ ...kit('').product, isOnlineProduct });

beforeEach(() => {
  stateStore.dispatch({
    type: 'CHANGE_CURRENT_PERSON',
    currentPersonId: 'ann',
    currentBarcode: 'online',
    currentPerson: person('ann', [
      kit('online', 'GENETIC', { product: product(true) }),
      kit('earlier', 'GENETIC', { product: product(false) }),
    ]),
  });
});

it.each([
  ['disease', undefined, reportCategoryMapV2.disease],
  ['disease', 'online', reportCategoryMapV2.disease],
  ['disease', 'earlier', reportCategoryMap.disease],
  ['cancer', 'online', reportCategoryMap.cancer],
  ['skin_scene', 'earlier', undefined],
  ['tumor', 'unknown', undefined],
  ['constructor', 'online', undefined],
  ['__proto__', 'earlier', undefined],
])('finds the module %s for the barcode %s', (module, barcode, entry) => {
  expect(getReportModule(module, barcode)).toBe(entry);
});

it.each([
  ['earlier', 'disease', '/v3/report/disease/7%2F..%3Fa'],
  ['earlier', 'fitness', '/v3/report/fitness/7%2F..%3Fa'],
  ['online', 'disease', '/v4/report/disease/7%2F..%3Fa'],
  ['online', 'fitness', '/v4/report/fitness/7%2F..%3Fa'],
  ['online', 'tumor', '/v3/report/tumor/7%2F..%3Fa'],
])('asks for the words of a result of %s in %s', async (barcode, module, path) => {
  const service = fakeService();
  await getReportDetailRoute(module, barcode)?.fetchDetailUrl?.(barcode, '7/..?a');
  expect(service.last.url.pathname).toBe(path);
  expect(Object.fromEntries(service.last.url.searchParams)).toMatchObject({
    barcode,
    just_specified_data: 'resultDescription',
  });
});

it('opens the upgrade as a page', () => {
  const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
  reportCategoryMap.update.gotoList?.(navigator);
  expect(push).toHaveBeenCalledWith('buy/banner-webview', expect.anything());
});
