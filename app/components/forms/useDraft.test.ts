import { renderHook } from '@testing-library/react-native';
import { stateStore } from '@/core/state/store';
import { useDraft } from './useDraft';

test('a comment that is begun while the last one still slides away is a new one', () => {
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { userId: 'u1' } });
  const open = () => renderHook(() => useDraft<string>('comment t1')).result.current;
  const [, keep, close] = open();
  keep('沙发');
  expect(open()[0]).toBe('沙发');
  close();
  expect(open()[0]).toBeUndefined();
});
