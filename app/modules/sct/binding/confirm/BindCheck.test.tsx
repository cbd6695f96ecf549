import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { BindCheck } from './BindCheck';

test('a search for relatives that is turned off while the confirmation is open stays off', async () => {
  const service = fakeService();
  service.answer = () => ({ body: { code: 0, data: {} } });
  const configs = [{ field: 'openAncestryFunction' }];
  const product = { productId: '201573', productType: 'GENETIC' };
  stateStore.dispatch(setCheckProgressInfo({ ...product, configs }));
  const barcode = '800-0000-0001';
  sctStore.setBindingSctData({ barcode, personId: 'p1', openAncestryFunction: true });
  render(<BindCheck />);
  expect(screen.getByText('开启使用')).toBeTruthy();

  act(() => sctStore.noteConsent('p1', { openAncestryFunction: false }));
  expect(screen.getByText('暂不开启')).toBeTruthy();
  await act(async () => {
    fireEvent.press(screen.getByText('确认绑定'));
    fireEvent.press(screen.getByText('确认绑定'));
  });
  const [bind, ...others] = service.requests.filter(({ url }) => url.pathname.endsWith('/bind'));
  expect(JSON.parse(bind.body ?? '').openAncestryFunction).toBe(false);
  expect(others).toEqual([]);
  // Once the kit is bound, this screen is seen for a moment longer.
  act(() => sctStore.resetBindingSctData());
  expect(screen.getByText(barcode)).toBeTruthy();
});
