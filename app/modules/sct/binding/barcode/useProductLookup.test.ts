import { act, renderHook } from '@testing-library/react-native';
import { fakeService } from '@/core/requests/fakeService';
import { useProductLookup } from './useProductLookup';

test('a reply for an earlier barcode is dropped', async () => {
  const service = fakeService();
  const replies: Record<string, (body: object) => void> = {};
  service.answer = ({ url }) =>
    new Promise((resolve) => {
      if (url.pathname.endsWith('/_single_filter_by_barcode')) {
        replies[url.searchParams.get('barcode') ?? ''] = (body) => resolve({ body });
      }
    });
  const [first, second, third] = ['800-0000-0001', '800-0000-0002', '800-0000-0003'];
  const { result, rerender } = renderHook(useProductLookup, { initialProps: first });
  await act(async () => rerender(second));
  await act(async () => replies[second]({ code: 0, data: { productId: 'second' } }));
  await act(async () => replies[first]({ code: 0, data: { productId: 'first' } }));
  expect(result.current.info).toEqual({ productId: 'second' });

  await act(async () => rerender(third));
  expect(result.current.info).toBeUndefined();
  await act(async () => replies[third]({ code: 2033, message: 'M' }));
  expect(result.current).toMatchObject({ error: 'M', canRetry: false });
  expect(result.current.info).toBeUndefined();
});
