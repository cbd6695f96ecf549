import { alertService } from '@/core/overlays/alertService';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { updateUserAddress } from './addresses';
import {
  checkAuthCode,
  checkRegister,
  getIdentifyMessage,
  loginByIdentify,
  logout,
  resetPassword,
} from './loginActions';

let service: ReturnType<typeof fakeService>;

beforeEach(() => {
  service = fakeService();
});

const answer = (body: object) => {
  service.answer = () => ({ body });
};
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

test('wrong arguments throw at once and send nothing', () => {
  const callback = () => {};
  const check = checkAuthCode as any;
  expect(() => check('1', '2', 86, 'other', callback, callback)).toThrow('failCb不能为空');
  expect(() => check('1', '2', 86, 'other', callback, callback, callback)).toThrow(
    'type类型不正确，请传入正确的type类型',
  );
  expect(service.requests).toEqual([]);
});

test.each([
  [{ code: 0, data: { result: true } }, 'passed', false],
  [{ code: 0, data: { result: false } }, 'wrong', true],
  [{ code: 2100, message: 'M' }, 'failed', undefined],
])('the reply %j to a code check means %s', async (body, outcome, resolved) => {
  answer(body);
  const outcomes: string[] = [];
  const note = (name: string) => () => outcomes.push(name);
  const result = await checkAuthCode(
    '1',
    '2',
    86,
    'wxLogin',
    note('wrong'),
    note('passed'),
    note('failed'),
  );
  expect([outcomes, result]).toEqual([[outcome], resolved]);
});

test('a declined code fails without a value, a failed one with its error', async () => {
  const failCb = jest.fn();
  answer({ code: 0, data: { result: false } });
  getIdentifyMessage('1', 'mobileLogin', 86, () => {}, failCb);
  await settle();
  answer({ code: 2100, message: 'M' });
  getIdentifyMessage('1', 'mobileLogin', 86, () => {}, failCb);
  await settle();
  answer({ code: 0, data: null });
  getIdentifyMessage('1', 'mobileLogin', 86, () => {}, failCb);
  await settle();
  expect(failCb.mock.calls).toEqual([
    [],
    [{ errorCode: 2100, errorMsg: 'M' }],
    [{ errorCode: 100001 }],
  ]);
});

test('an error in what follows a login is not taken for a failed login', async () => {
  answer({ code: 0, data: { loginState: true, token: 't' } });
  const failCb = jest.fn();
  const open = () => {
    throw new Error('bug');
  };
  await expect(loginByIdentify('1', '2', 86, () => {}, open, failCb)).rejects.toThrow('bug');
  expect(failCb).not.toHaveBeenCalled();
});

test('a declined new password only shows an alert', async () => {
  const alert = jest.spyOn(alertService, 'alert').mockImplementation(() => {});
  const callback = jest.fn();
  answer({ code: 0, data: { result: false } });
  resetPassword('1', 86, 'p', '2', callback, callback);
  await settle();
  expect(alert).toHaveBeenCalledWith('修改密码失败');
  expect(callback).not.toHaveBeenCalled();
});

test('a registration check is one for the login unless told otherwise', async () => {
  checkRegister(
    '1',
    86,
    '2',
    () => {},
    () => {},
  );
  await settle();
  expect(service.last.url.searchParams.get('type')).toBe('mobileLogin');
});

test('a logout that the service refuses keeps the session', async () => {
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { token: 'mine', isGuest: false } });
  answer({ code: 3000 });
  await expect(stateStore.dispatch(logout('device'))).rejects.toMatchObject({ errorCode: 3000 });
  expect(stateStore.getState().user.token).toBe('mine');
  answer({ code: 0 });
  await stateStore.dispatch(logout('device'));
  expect(stateStore.getState().user.token).toBe('');
});

test('a value that cannot stand in a path rejects instead of throwing', async () => {
  await expect(updateUserAddress('..', {} as any)).rejects.toThrow();
  expect(service.requests).toEqual([]);
});
