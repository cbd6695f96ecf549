import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { deleteCommunity } from './topicActions';

test.each([
  ['is deleted', 200, 0, []],
  ['had gone before, the answer to which was lost', 400, 4004, []],
  ['cannot be deleted now', 500, 5000, [{ id: 't1', topic: '' }]],
])('a topic that %s', async (_, status, code, left) => {
  const list = [{ id: 't1', topic: '' }];
  stateStore.dispatch({ type: 'RECEIVE_COMMUNITY_LIST', module: 'all', list });
  fakeService().answer = () => ({ status, body: { code, data: {} } });
  await stateStore.dispatch(deleteCommunity('t1', 'health')).catch(() => {});
  expect(stateStore.getState().community.type.all).toEqual(left);
});
