import { renderHook } from '@testing-library/react-native';
import { stateStore } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { useDraft } from './useDraft';

beforeEach(() => {
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { userId: 'u1' } });
});

test('a comment that is begun while the last one still slides away is a new one', () => {
  const open = () => renderHook(() => useDraft<string>('comment t1')).result.current;
  const [, keep, close] = open();
  keep('沙发');
  expect(open()[0]).toBe('沙发');
  close();
  expect(open()[0]).toBeUndefined();
});

test.each([
  ['the user gives it up', false, undefined],
  ['Android closes the app’s window', true, '沙发'],
])('what becomes of a comment when %s', (_, isWindowGone, left) => {
  jest.spyOn(navigator, 'checkNavigationNull').mockReturnValue(isWindowGone);
  const { result, unmount } = renderHook(() => useDraft<string>('comment t2'));
  result.current[1]('沙发');
  unmount();
  expect(renderHook(() => useDraft<string>('comment t2')).result.current[0]).toBe(left);
});
