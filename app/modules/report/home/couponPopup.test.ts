import { generalizeModal } from '@/components/promotions/generalizeModal';
import { changeIsGuest } from '@/core/api/loginActions';
import { fakeService } from '@/core/requests/fakeService';
import { stateStore } from '@/core/state/store';
import { showCouponPopup } from './couponPopup';

jest.useFakeTimers();

test('two coupons that come at once show one after the other', async () => {
  const show = jest.spyOn(generalizeModal, 'show');
  const titles = () => show.mock.calls.map(([{ title }]) => title);
  stateStore.dispatch(changeIsGuest(false));
  fakeService().answer = ({ url }) => {
    const popInfo = { popTitle: url.searchParams.get('biz_code') };
    return { body: { code: 0, data: { showPop: true, popInfo } } };
  };
  showCouponPopup({ bizCode: 'campaign' });
  showCouponPopup({ bizCode: 'upgrade' });
  await jest.advanceTimersByTimeAsync(1000);
  expect(titles()).toEqual(['campaign']);
  generalizeModal.hide();
  await jest.advanceTimersByTimeAsync(1000);
  expect(titles()).toEqual(['campaign', 'upgrade']);
});
