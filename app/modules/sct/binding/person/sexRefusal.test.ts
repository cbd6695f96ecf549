import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { stateStore } from '@/core/state/store';
import { getSexRefusal } from './sexRefusal';

test.each([
  [undefined, []],
  ['', []],
  ['0', [1]],
  [1, [0]],
])('a product whose condition is %j refuses the sexes %j', (condition, refused) => {
  const limit = { condition, alert: '不适用' };
  const configs = [{ field: 'person', configs: [{ field: 'sex', limit }] }];
  stateStore.dispatch(setCheckProgressInfo({ configs }));
  expect([0, 1].filter((sex) => getSexRefusal(sex) !== undefined)).toEqual(refused);
});
