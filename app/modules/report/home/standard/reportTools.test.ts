import { setRemoteProfiles } from '@/core/products/profiles';
import { fakeService } from '@/core/requests/fakeService';
import type { Detection } from '@/core/types';
import {
  buildCustomTools,
  fetchConsultantCondition,
  getUpgradeType,
  showConsultant,
} from './reportTools';

const detection = (id: string, hasReport = true): Detection => ({
  barcode: id,
  hasReport,
  product: { id, type: '', name: '' },
});

test.each([
  [{ includes: ['1'], excludes: ['2'] }, ['1', '2'], false],
  [{ includes: ['1'] }, ['1', '2'], true],
  [{ excludes: ['2'] }, ['1'], false],
  [{ includes: ['1'] }, [], false],
  [undefined, ['1'], false],
])('with the condition %j and the products %j a consultant: %p', (condition, ids, isShown) => {
  expect(showConsultant(condition, { detections: ids.map((id) => detection(id)) })).toBe(isShown);
});

test('the condition is read from its text', async () => {
  const service = fakeService();
  const key = 'HEALTH_HOME_CONSULTANT_ENTRY_CONDITION';
  const answer = (content: string) => {
    service.answer = () => ({ body: { code: 0, data: { list: [{ key, content }] } } });
  };
  answer('{"includes":["1"]}');
  await expect(fetchConsultantCondition()).resolves.toEqual({ includes: ['1'] });
  answer('不是 JSON');
  await expect(fetchConsultantCondition()).rejects.toThrow();
});

test('the first upgrade or renewal counts, whichever it is', () => {
  const info = (upgradeable: boolean, ...types: string[]): any => ({
    upgradeRoute: {
      upgradeable,
      routes: types.map((type) => ({ routeIncludes: [{ type: 'UNLOCK' }, { type }] })),
    },
  });
  expect(getUpgradeType(info(true, 'RENEW', 'UPGRADE'))).toBe('RENEW');
  expect(getUpgradeType(info(true, 'UNLOCK'))).toBeUndefined();
  expect(getUpgradeType(info(false, 'UPGRADE'))).toBeUndefined();
  // As the store holds it before the first reply.
  expect(getUpgradeType({ upgradeRoute: [] } as any)).toBeUndefined();
});

test('tools of a product wait for its report; for a shared person only some show', () => {
  const reportHomeCustomTools = [{ id: 'a', showForShared: true }, { id: 'b' }];
  setRemoteProfiles([
    {
      productId: 'x',
      capabilities: [],
      attributes: {
        tabName: null,
        tabOrder: 1,
        reportHomeComponent: 'gene',
        barcodePriority: 1,
        reportHomeCustomTools,
      },
    },
  ]);
  const ids = (hasReport: boolean, isShared: boolean) =>
    buildCustomTools(detection('x', hasReport), isShared).map(({ id }) => id);
  expect(ids(true, false)).toEqual(['a', 'b']);
  expect(ids(true, true)).toEqual(['a']);
  expect(ids(false, false)).toEqual([]);
});
