import { appConstants } from '@/core/constants';
import { environment } from '@/core/environment';
import { alertService } from '@/core/overlays/alertService';
import { dlParse } from '@/navigation/deepLinks';
import { openUrl } from '@/platform/systemLinks';
import { launchMiniProgram } from './miniProgram';
import { gotoProductUpgrade, gotoSupportPlatform } from './productUpgrade';

jest.mock('@/navigation/deepLinks', () => ({ dlParse: jest.fn() }));
jest.mock('@/navigation/tracker', () => ({}));
jest.mock('@/platform/systemLinks', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('./miniProgram', () => ({ launchMiniProgram: jest.fn() }));

test.each([
  [[], ''],
  [['b1'], '?barcode=b1'],
  [['b1', 'home'], '?barcode=b1&entry=home'],
])('the upgrade page for %j', (parameters, query) => {
  gotoProductUpgrade(...parameters);
  expect(dlParse).toHaveBeenLastCalledWith(`${environment.webUrl}/upgrade${query}`);
});

test.each([
  ['ALL', '去升级', openUrl],
  ['APP', '去升级', openUrl],
  ['WMP', '前往小程序', launchMiniProgram],
] as const)('a product of %s leads on with %s', (platform, label, leadsTo) => {
  jest.clearAllMocks();
  const alert = jest.spyOn(alertService, 'alert').mockReturnValue();
  gotoSupportPlatform(appConstants.supportPlatform[platform]);
  const [, message, options] = alert.mock.calls[0];
  expect(message).toBe(appConstants.supportPlatform[platform].msg);
  expect(options?.map(({ text }) => text)).toEqual(['知道了', label]);
  options?.[1].onPress?.('');
  for (const road of [openUrl, launchMiniProgram]) {
    expect(road).toHaveBeenCalledTimes(road === leadsTo ? 1 : 0);
  }
});
