import { guideTipsPopup } from './guideTipsPopup';
import { getOverlays } from './overlays';
import { showFailure } from './showFailure';

test('what the client tells in a window of its own is not told twice, nor not at all', () => {
  const maintenance = { errorCode: 5599, errorMsg: '维护中' };
  guideTipsPopup.show({ message: '维护中' });
  showFailure(maintenance, '操作失败');
  expect(getOverlays()).toMatchObject([{ kind: 'guideTips' }]);

  guideTipsPopup.destroy();
  showFailure(maintenance, '操作失败');
  expect(getOverlays()).toMatchObject([{ kind: 'toast', content: { message: '维护中' } }]);
});
