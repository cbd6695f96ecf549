import { captureException, captureMessage, setTag } from '@/platform/crashReporter';
import { catchError, errorType, handleHighBlaError, handleLowBlaError } from './errorReports';
import { klapp } from './klapp';

jest.mock('@/platform/crashReporter', () => ({
  captureException: jest.fn(),
  captureMessage: jest.fn(),
  setContext: jest.fn(),
  setTag: jest.fn(),
}));

beforeEach(() => {
  jest.clearAllMocks();
  klapp.navigator = { getCurrentRouteId: () => 'auth/set-name' } as any;
});

const reported = () => jest.mocked(captureException).mock.calls[0] as [Error, any];

test.each([
  ['offline', 'offline'],
  [{ errorCode: 2200, errorMsg: 'M' }, 'errorCode:2200, errorMsg: M'],
  [{}, 'unknown error'],
  [new Error('as it is'), 'as it is'],
])('reports %j as "%s"', (error, message) => {
  catchError(errorType.pageError, error, {}, { tags: { type: 'own' } });
  const [exception, { tags, fingerprint }] = reported();
  expect(exception.message).toBe(message);
  expect(fingerprint).toEqual(['页面错误', message]);
  expect(tags).toMatchObject({
    type: 'own',
    router: 'auth/set-name',
    pageTitle: '登陆注册-设置昵称',
  });
});

test('lays the callers’ records over its own and keeps secrets back', () => {
  catchError(errorType.apiError, 'x', { router: 'a', b: 1, token: 't' }, { extra: { b: 2 } });
  expect(reported()[1].extra).toEqual({
    pageTitle: '登陆注册-设置昵称',
    router: 'a',
    personNum: 0,
    isGuest: true,
    b: 2,
  });
});

test('never fails itself', () => {
  catchError(errorType.pageError, undefined);
  klapp.navigator.getCurrentRouteId = () => {
    throw new Error('no screen yet');
  };
  catchError(errorType.pageError, 'x');
  expect(captureException).not.toHaveBeenCalled();
  expect(captureMessage).toHaveBeenCalledTimes(2);
});

test('business errors go under their own class and mark the rest of the run', () => {
  handleHighBlaError({ errorMsg: 'no code' });
  expect(captureException).not.toHaveBeenCalled();
  expect(setTag).not.toHaveBeenCalled();

  handleLowBlaError(new Error('M'), { step: 'apple' });
  expect(reported()[0].message).toBe('M');
  expect(reported()[0].name).toBe('BLLError');
  expect(jest.mocked(setTag).mock.calls).toEqual([
    ['BLevel', 'L'],
    ['step', 'apple'],
  ]);
});
