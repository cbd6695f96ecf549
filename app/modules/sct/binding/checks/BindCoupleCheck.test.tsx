import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { BindCoupleCheck } from './BindCoupleCheck';

const info = {
  productName: '携带者筛查',
  configs: [{ field: 'instructions' }, { field: 'researchAgree' }],
  coupleBarcode: { fullName: '苏晚晴', sex: 0, barcode: 'b' },
};

afterEach(() => jest.useRealTimers());

test('without the partner nothing is confirmed, and the steps that remain are not forgotten', async () => {
  jest.useFakeTimers();
  const service = fakeService();
  service.answer = () => ({ body: { code: 2999 } });
  stateStore.dispatch(setCheckProgressInfo(info));
  sctStore.setBindingSctData({ barcode: '800-0000-0007', sex: 0 });
  const goOn = jest.fn();
  render(<BindCoupleCheck defaultCallback={goOn} />);
  const wait = async (seconds: number) => {
    await act(() => jest.advanceTimersByTimeAsync(0));
    for (let left = seconds; left > 0; left -= 1) {
      await act(() => jest.advanceTimersByTimeAsync(1000));
    }
  };
  const confirm = async () => {
    fireEvent.press(screen.getByText('是我的伴侣，且性别无误'));
    await wait(0);
  };

  await wait(2);
  expect(screen.getByText('是我的伴侣，且性别无误(3s)')).toBeTruthy();
  await wait(3);
  await confirm();
  expect(goOn).not.toHaveBeenCalled();
  expect(stateStore.getState().user.checkProgressInfo).toEqual(info);

  service.answer = () => ({ body: { code: 0, data: info } });
  fireEvent.press(screen.getByText('重新加载'));
  await wait(0);
  expect(screen.getByText('苏晚晴')).toBeTruthy();
  await confirm();
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(sctStore.bindingSctData).toMatchObject({ coupleConfirmed: true, sex: 1 });
});
