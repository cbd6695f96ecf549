import { buildConfigure } from '@/platform/buildConfiguration';
import { isOwnSource } from './ownSources';
import { settings } from './settings';

const [domain] = settings.thumbnailDomains;

test.each([
  [`https://${domain}/p.png`, true],
  [` https://img.${domain}/p.png?a=1 `, true],
  [`http://img.${domain}/p.png`, false],
  [`https://${domain}.evil.example/p.png`, false],
  [`https://evil.example\\x.${domain}/p.png`, false],
  [`https://evil.example\\@x.${domain}/p.png`, false],
  [`https://me@x.${domain}/p.png`, false],
  [`https://evil.example\t.${domain}/p.png`, false],
  [`https:\\\\evil.example/.${domain}`, false],
  [`//x.${domain}/p.png`, false],
])('%s is the service’s own: %s', (address, isOwn) => {
  expect(isOwnSource(address)).toBe(isOwn);
});

test('a clear-text address counts in a release, which loads the picture encrypted', () => {
  jest.replaceProperty(buildConfigure, 'isRelease', true);
  expect(isOwnSource(`http://img.${domain}/p.png`)).toBe(true);
  expect(isOwnSource('http://evil.example/p.png')).toBe(false);
});
