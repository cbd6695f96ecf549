import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from './navigator';
import { renewPerson } from './renewPerson';

test('the person is asked for after an absence, where a tab begins, until the service has answered', async () => {
  const service = fakeService();
  const codes = [5000, 1110];
  service.answer = () => ({ status: 400, body: { code: codes.shift() } });
  const ann = person('ann', [kit('K')]);
  const userInfo = { token: 't', isGuest: false, userId: 'u', sctPersonList: [ann] };
  stateStore.dispatch({
    type: 'SAVE_USER_INFO',
    userInfo: { ...userInfo, currentPersonId: 'ann' },
  });
  const stack = jest.spyOn(navigator, 'getCurrentRouteStack');
  const counts = [];
  for (const [depth, hasBeenAway] of [
    [2, true],
    [1, false],
    [1, false],
    [1, false],
  ] as const) {
    stack.mockReturnValue(Array(depth).fill({ key: 'k', routeName: 'feed/home' }));
    renewPerson(hasBeenAway);
    await new Promise((resolve) => setTimeout(resolve, 20));
    counts.push(service.requests.length);
  }
  expect(counts).toEqual([0, 1, 2, 2]);
});
