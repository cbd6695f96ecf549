import { getStatusAction } from './statusAction';
import type { StatusExtras } from './statusRecord';

const back = (express: StatusExtras['express']): StatusExtras => ({ express });
const collect = { sampleCollection: { needSampleCollect: true } };
const resample = { resample: { canConfirmAddress: true } };
const onItsWay = { returnStatus: 'RETURNED_WAIT_LAB_GOT', expressStatus: 1, type: 'BIND' };

test.each<[StatusExtras, boolean, ReturnType<typeof getStatusAction>]>([
  [{ hasReport: true, ...collect }, false, 'openResults'],
  [{ ...collect, ...resample }, true, 'enterCollectDate'],
  [{ ...resample, ...back({ expressStatus: 1 }) }, true, 'orderCollector'],
  [back({ expressStatus: 1, type: 'BIND' }), true, undefined],
  [back({ ...onItsWay, mailNO: 'SF1' }), false, 'copyMailNumber'],
  [back(onItsWay), false, 'bookPickup'],
  [back({ expressStatus: 1, type: 'DEFAULT' }), false, 'bookPickup'],
  [back({ expressStatus: 1, type: 'RESAMPLE' }), false, 'joinPickup'],
  [back({ expressStatus: 2, returnStatus: 'WAIT_POSTMAN' }), false, 'viewPickup'],
  [back({ expressStatus: 2, returnStatus: 'ELSEWHERE' }), false, undefined],
  [back({ expressStatus: 4 }), false, undefined],
  [{}, false, undefined],
])('%j, shared %s: %s', (extras, isShared, action) => {
  expect(getStatusAction(extras, isShared)).toBe(action);
});
