import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { Provider } from 'react-redux';
import { renewReports } from '@/core/api/personActions';
import { getUpgradableSamples } from '@/core/api/persons';
import { stateStore } from '@/core/state/store';
import { kit, person } from '@/core/state/testPersons';
import { UpgradeEntryCard } from './UpgradeEntryCard';

jest.mock('@/core/api/persons');
jest.spyOn(Image, 'getSize').mockReturnValue(undefined as never);

test('an offer disappears with a change of person and after a purchase', async () => {
  const routes = [{ barcode: 'A1', routeIncludes: [{ type: 'UPGRADE' }] }];
  const offered = { upgradeRoute: { upgradeable: true, routes } };
  jest
    .mocked(getUpgradableSamples)
    .mockResolvedValueOnce({ code: 0, data: offered as never })
    .mockReturnValueOnce(new Promise(() => {}))
    .mockResolvedValueOnce({ code: 0, data: offered as never })
    .mockReturnValue(new Promise(() => {}));
  const userInfo = { sctPersonList: [person('ann', [kit('A1')]), person('bob', [kit('B1')])] };
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo });

  const cardOf = (barcode: string) => (
    <Provider store={stateStore}>
      <UpgradeEntryCard barcode={barcode} upgradeSource="BUY" />
    </Provider>
  );
  render(cardOf('A1'));
  expect(await screen.findByLabelText('升级检测')).toBeTruthy();
  screen.rerender(cardOf('B1'));
  expect(screen.queryByLabelText('升级检测')).toBeNull();
  screen.rerender(cardOf('A1'));
  expect(await screen.findByLabelText('升级检测')).toBeTruthy();
  act(() => stateStore.dispatch(renewReports()));
  expect(screen.queryByLabelText('升级检测')).toBeNull();
});
