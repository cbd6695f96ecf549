import { submitUserHandleLog } from '@/core/api/logs';
import { operationModal } from '@/core/api/messages';
import { appConstants } from '@/core/constants';
import { guideTipsPopup } from '@/core/overlays/guideTipsPopup';
import { CLOSING_TIME } from '@/core/overlays/overlays';
import type { RouteKey } from '@/core/routes';
import { stateStore } from '@/core/state/store';
import { dlParse } from '@/navigation/deepLinks';
import { navigator } from '@/navigation/navigator';
import { operationModals } from './operationModals';

jest.mock('@/core/api/messages');
jest.mock('@/core/api/logs');
jest.mock('@/navigation/deepLinks');

const ask = jest.mocked(operationModal);
const show = jest.spyOn(guideTipsPopup, 'show').mockImplementation(() => {});
const { feedPage, reportPage, shareAfterPage } = appConstants.operationPositionType;

const useBarcode = (currentBarcode: string) =>
  stateStore.dispatch({ type: 'SAVE_USER_INFO', userInfo: { currentBarcode } });
const stand = (...routes: RouteKey[]) =>
  jest
    .spyOn(navigator, 'getCurrentRouteStack')
    .mockReturnValue(routes.map((routeName) => ({ routeName })));
const popup = {
  enable: true,
  title: 'T',
  subTitle: 'S',
  picUrl: 'P',
  btnText: 'B',
  btnRoute: 'kl://dl/x',
  handleIdentify: 'I',
  handleType: 'L',
};

const settle = () => new Promise((resolve) => setTimeout(resolve, CLOSING_TIME + 50));

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(navigator, '_inNewUserStack').mockReturnValue(false);
  jest.mocked(submitUserHandleLog).mockRejectedValue({});
  ask.mockResolvedValue({ code: 0, data: { enable: false } } as never);
  useBarcode('K1');
});

test.each<[string, string, RouteKey[], boolean, boolean]>([
  ['a tab root', feedPage, ['feed/home'], false, true],
  ['a detail above a tab root', reportPage, ['report/home', 'report/disease/detail'], false, false],
  ['a detail after a share', shareAfterPage, ['report/home', 'report/disease/detail'], false, true],
  ['the new-user stack', feedPage, ['newuser/home'], true, true],
])('on %s', async (_, position, routes, isNewUser, isAsked) => {
  stand(...routes);
  jest.mocked(navigator._inNewUserStack).mockReturnValue(isNewUser);
  await operationModals(position);
  expect(ask.mock.calls).toEqual(isAsked ? [[{ position, barcode: 'K1' }]] : []);
  expect(show).not.toHaveBeenCalled();
});

test('a popup that is due shows, is noted as seen and opens its one link', async () => {
  stand('feed/home');
  ask.mockResolvedValue({ code: 0, data: popup } as never);
  const closed = operationModals(feedPage);
  await settle();
  const options = show.mock.calls[0][0];
  expect(options).toMatchObject({ title: 'T', message: 'S', image: 'P', btnList: [{ text: 'B' }] });
  expect(submitUserHandleLog).toHaveBeenCalledWith('I', 'L');
  options.handlePress?.('kl://dl/other', {});
  expect(jest.mocked(dlParse).mock.calls).toEqual([['kl://dl/x']]);
  options.handlePressClose?.();
  await closed;
});

test.each([
  ['the request fails', () => Promise.reject({})],
  ['the reply is empty', () => Promise.resolve({ code: 0, data: null })],
  [
    'another person was chosen meanwhile',
    async () => {
      useBarcode('K2');
      return { code: 0, data: popup };
    },
  ],
])('nothing shows when %s', async (_, answer) => {
  stand('feed/home');
  ask.mockImplementation(answer as never);
  operationModals(feedPage);
  await settle();
  expect(show).not.toHaveBeenCalled();
});
