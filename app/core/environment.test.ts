import { buildConfigure, getApiEnvironment } from '@/platform/buildConfiguration';
import {
  environment,
  getDefaultWebUrl,
  getWebUrl,
  resetEnvironment,
  updateWebUrl,
} from './environment';
import { settings } from './settings';

jest.mock('@/platform/buildConfiguration', () => ({
  buildConfigure: { isStaging: false, isRelease: false },
  getApiEnvironment: jest.fn(),
}));

interface Build {
  isStaging?: boolean;
  isRelease?: boolean;
  saved?: string;
}

const start = ({ isStaging = false, isRelease = false, saved = 'test' }: Build) => {
  Object.assign(buildConfigure, { isStaging, isRelease });
  jest.mocked(getApiEnvironment).mockReturnValue(saved);
  resetEnvironment();
};

const { test: testHosts, beta, online } = settings.hosts;

test.each([
  [{ isRelease: true, saved: 'beta' }, online, 'releaseOnline'],
  [{ saved: 'beta' }, testHosts, 'debugTest'],
  [{ isStaging: true, saved: 'beta' }, beta, 'debugBeta'],
  [{ isStaging: true, isRelease: true, saved: 'online' }, online, 'debugOnline'],
  [{ isStaging: true, saved: 'nowhere' }, testHosts, 'debugTest'],
  [{ isStaging: true, saved: 'constructor' }, testHosts, 'debugTest'],
])('a build %j uses the right hosts', (build, hosts, envName) => {
  start(build);
  expect(environment).toMatchObject({ host: hosts.gateway, webUrl: hosts.web, envName });
  expect(getDefaultWebUrl()).toBe(hosts.web);
});

test('a switch replaces a web address applied by hand, which changes no pattern', () => {
  start({ isStaging: true });
  updateWebUrl('https://elsewhere.example');
  expect(getWebUrl()).toBe('https://elsewhere.example');
  expect(environment.webUrlReg.test('https://elsewhere.example')).toBe(false);
  expect(getDefaultWebUrl()).toBe(testHosts.web);

  resetEnvironment('beta');
  expect(getWebUrl()).toBe(beta.web);
});

describe('own pages', () => {
  const isOwn = (url: string) => environment.webUrlReg.test(url);

  test('are those of the web host alone', () => {
    start({ isStaging: true, saved: 'beta' });
    expect(isOwn(beta.web)).toBe(true);
    expect(isOwn(`${beta.web}/protocol/service?a=1`)).toBe(true);
    for (const url of [
      `${beta.web}.evil.example/`,
      `${beta.web}@evil.example/`,
      `${beta.web}:81/`,
      beta.web.replace('.', 'x'),
      `https://evil.example/${beta.web}`,
      `javascript:${beta.web}`,
      'http://192.168.1.20:3000/',
    ]) {
      expect([url, isOwn(url)]).toEqual([url, false]);
    }
  });

  test('may have an IPv4 address in the test environment alone', () => {
    start({});
    expect(isOwn('http://192.168.1.20:3000/page')).toBe(true);
    expect(isOwn('http://192.168.1.20:3000@evil.example/')).toBe(false);
    // Testers open pages of their own machine with a build that is otherwise a release.
    start({ isStaging: true, isRelease: true });
    expect(isOwn('http://10.0.2.2:7777')).toBe(true);
    start({ isRelease: true });
    expect(isOwn('http://192.168.1.20:3000/page')).toBe(false);
  });
});
