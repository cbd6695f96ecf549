import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setCheckProgressInfo } from '@/core/api/sampleActions';
import { alertService } from '@/core/overlays/alertService';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { sctStore } from '@/core/stores/SctStore';
import { navigator } from '@/navigation/navigator';
import { BindCoupleCheck } from './BindCoupleCheck';

const info = {
  productName: '携带者筛查',
  configs: [{ field: 'instructions' }, { field: 'researchAgree' }],
  coupleBarcode: { fullName: '苏晚晴', sex: 0, barcode: 'b' },
};

const stack = jest.spyOn(navigator, 'getCurrentRouteStack');
beforeEach(() => {
  jest.useFakeTimers();
  stack.mockReturnValue([]);
});
afterEach(() => jest.useRealTimers());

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

test('a sex that the user has chosen changes only after an alert', async () => {
  const service = fakeService();
  service.answer = () => ({ body: { code: 0, data: info } });
  const alert = jest.spyOn(alertService, 'alert').mockReturnValue();
  const navigate = jest.spyOn(navigator, 'navigate').mockReturnValue();
  stack.mockReturnValue([{ routeName: 'sct/bind/choose-sex' }]);
  sctStore.setBindingSctData({ barcode: '800-0000-0007', sex: 0 });
  const goOn = jest.fn();
  render(<BindCoupleCheck defaultCallback={goOn} />);
  await wait(5);
  await confirm();
  expect(alert.mock.lastCall?.[1]).toBe('您的性别信息与伴侣相同，请重新绑定');
  expect(goOn).not.toHaveBeenCalled();
  expect(sctStore.bindingSctData.sex).toBe(0);
  alert.mock.lastCall?.[2]?.[0].onPress?.('');
  expect(navigate).toHaveBeenCalledWith('sct/bind/username');
});

test('while the partner is unknown nothing can be confirmed, and the list of steps stays', async () => {
  const service = fakeService();
  service.answer = () => ({ body: { code: 2999 } });
  stateStore.dispatch(setCheckProgressInfo(info));
  sctStore.setBindingSctData({ barcode: '800-0000-0007', sex: 0 });
  const goOn = jest.fn();
  render(<BindCoupleCheck defaultCallback={goOn} />);
  await wait(2);
  expect(screen.getByText('是我的伴侣，且性别无误(3s)')).toBeTruthy();
  await wait(3);
  await confirm();
  expect(goOn).not.toHaveBeenCalled();
  service.answer = () => ({ body: { code: 0, data: {} } });
  fireEvent.press(screen.getByText('重新加载'));
  await wait(0);
  expect(stateStore.getState().user.checkProgressInfo).toEqual(info);

  service.answer = () => ({ body: { code: 0, data: info } });
  fireEvent.press(screen.getByText('重新加载'));
  await wait(0);
  expect(screen.getByText('苏晚晴')).toBeTruthy();
  await confirm();
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(sctStore.bindingSctData).toMatchObject({ coupleConfirmed: true, sex: 1 });
});
