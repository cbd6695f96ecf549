import { appEvents, eventType } from '@/core/appEvents';
import { showFailure } from '@/core/overlays/showFailure';
import { toastService } from '@/core/overlays/toastService';
import { fakeService } from '@/core/requests/fakeService';
import { mainHttpClient } from '@/core/requests/mainHttpClient';
import { stateStore } from '@/core/state/store';
import { catchUp } from './catchUp';

const logIn = (token: string) =>
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { token, isGuest: false } });

const HOUR = 3_600_000;
const wait = (time: number) => jest.advanceTimersByTimeAsync(time);
const write = () => mainHttpClient.put('/v1/log');

let service: ReturnType<typeof fakeService>;
/** Paths that get no answer. */
let silent: string[];
const reload = jest.fn(() => void write().catch(() => {}));
const count = (path: string) => service.requests.filter(({ url }) => url.pathname === path).length;
const countProbes = () => count('/v1/user/users/me/check');

appEvents.on(eventType.resultIsOpen, () => void catchUp());
appEvents.on(eventType.serviceAnswers, reload);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(toastService, 'show').mockReturnValue();
  reload.mockClear();
  service = fakeService();
  service.answer = ({ url }) =>
    silent.includes(url.pathname)
      ? { status: 502, body: '<html>' }
      : { body: { code: 0, data: {} } };
  silent = ['/v1/log'];
  logIn(`${Math.random()}`);
});

test('only a result of which the user has read that it is open has the app ask anew, once', async () => {
  await write().catch(() => {});
  await wait(HOUR);
  expect([countProbes(), count('/v1/log')]).toEqual([0, 1]);

  await write().catch((error) => showFailure(error, '修改失败'));
  await wait(HOUR);
  // What the reload sends stays without an answer for good, and starts nothing more.
  expect([countProbes(), count('/v1/log'), reload.mock.calls.length]).toEqual([1, 3, 1]);
});

test('while the service is away it is asked seldom, and at once when the network is back', async () => {
  silent.push('/v1/user/users/me/check');
  await write().catch((error) => showFailure(error, '修改失败'));
  await write().catch((error) => showFailure(error, '修改失败'));
  await wait(HOUR);
  expect(countProbes()).toBe(6);
  appEvents.emit(eventType.networkIsBack);
  await wait(0);
  expect([countProbes(), reload.mock.calls.length]).toEqual([7, 0]);

  silent = [];
  appEvents.emit(eventType.appStateActive);
  await wait(0);
  expect(reload).toHaveBeenCalledTimes(1);
});

test('the next user neither inherits the question nor waits for the last one', async () => {
  silent.push('/v1/user/users/me/check');
  await write().catch((error) => showFailure(error, '修改失败'));
  await wait(HOUR);
  logIn('next');
  silent = ['/v1/log'];
  await write().catch((error) => showFailure(error, '修改失败'));
  await wait(2000);
  expect(reload).toHaveBeenCalledTimes(1);
});
