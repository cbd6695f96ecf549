import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { navigator } from './navigator';
import { renewPerson } from './renewPerson';

jest.mock('@/core/utils', () => ({
  ...jest.requireActual('@/core/utils'),
  sleep: async () => {},
}));

test.each([
  ['the person', [person('ann', [kit('K')])], [5000, 1110], [0, 1, 2, 2]],
  // Each time the list of persons is asked for three times.
  ['an account’s first person', [], [5000, 5000, 5000, 1110, 1110, 1110], [0, 3, 6, 6]],
])(
  '%s is asked for after an absence, where a tab begins, until the service has answered',
  async (_, sctPersonList, codes, expected) => {
    const service = fakeService();
    service.answer = () => ({ status: 400, body: { code: codes.shift() } });
    const userInfo = { token: 't', isGuest: false, userId: 'u', sctPersonList };
    stateStore.dispatch({
      type: 'SAVE_USER_INFO',
      userInfo: { ...userInfo, currentPersonId: sctPersonList[0]?.id ?? '' },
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
    expect(counts).toEqual(expected);
  },
);
