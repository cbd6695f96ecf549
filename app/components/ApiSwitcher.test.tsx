import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { environment, resetEnvironment } from '@/core/environment';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { setHttp } from '@/core/requests/httpClient';
import { settings } from '@/core/settings';
import { getApiEnvironment } from '@/platform/buildConfiguration';
import { ApiSwitcher } from './ApiSwitcher';
import { OverlayHost } from './overlays/OverlayHost';

jest.mock('@/core/requests/httpClient', () => ({ setHttp: jest.fn() }));
jest.mock('@/platform/buildConfiguration', () => {
  let saved = 'test';
  return {
    buildConfigure: { isStaging: true, isRelease: false },
    getApiEnvironment: () => saved,
    saveAPIEnvironment: (name: string) => {
      saved = name;
    },
  };
});

jest.useFakeTimers();

const { beta } = settings.hosts;
/** What has just opened takes no touches yet. */
const settle = () => act(() => jest.advanceTimersByTime(400));
const press = (text: string) => {
  settle();
  fireEvent.press(screen.getByText(text));
};

beforeEach(() => {
  resetEnvironment('test');
  render(
    <>
      <ApiSwitcher />
      <OverlayHost />
    </>,
  );
});

afterEach(() =>
  act(() => {
    alertService.destroy();
    toastService.hide();
  }),
);

const choose = (option: string) => {
  press('切换 API 环境');
  press(option);
  // The next question comes once the sheet has slid out.
  settle();
};

test('a switch needs two choices, is saved, and then asks for the web address', () => {
  choose('取消');
  expect(screen.queryByText('确认')).toBeNull();
  choose('Beta 环境');
  press('取消');
  expect(environment.apiName).toBe('test');

  choose('Beta 环境');
  press('确认');
  expect([environment.host, getApiEnvironment()]).toEqual([beta.gateway, 'beta']);
  expect(setHttp).toHaveBeenCalledTimes(1);
  expect(screen.getByText('当前环境： beta ')).toBeTruthy();
  press('使用环境默认 webUrl');
  expect(screen.getByText(`已切换 webUrl: ${beta.web}`)).toBeTruthy();
});

test('an address typed by hand is trimmed, and refused without a web scheme', () => {
  const enter = (text: string) => {
    fireEvent(screen.getByText('切换 API 环境'), 'longPress');
    press('确认');
    press('输入自定义 webUrl');
    fireEvent.changeText(screen.getByPlaceholderText('请输入完整的 webUrl 地址'), text);
    press('确认');
  };
  enter(' https://page.example ');
  expect(environment.webUrl).toBe('https://page.example');
  enter('ftp://page.example');
  expect(screen.getByText('URL 必须以 http:// 或 https:// 开头')).toBeTruthy();
  expect(environment.webUrl).toBe(settings.hosts.online.web);
});
