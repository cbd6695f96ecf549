import { startActivityAsync } from 'expo-intent-launcher';
import { NativeModules } from 'react-native';
import { buildConfigure } from './buildConfiguration';

const mockFiles = new Set<string>();
const mockAddresses: string[] = [];

jest.mock('expo-intent-launcher', () => ({ startActivityAsync: jest.fn(async () => {}) }));
jest.mock('expo-file-system', () => {
  class File {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get exists() {
      return mockFiles.has(this.uri);
    }
    get contentUri() {
      return `content:${this.uri}`;
    }
    delete() {
      mockFiles.delete(this.uri);
    }
    static async downloadFileAsync(url: string, target: File) {
      mockAddresses.push(url);
      if (target.exists) throw new Error('There is an older file');
      mockFiles.add(target.uri);
      return target;
    }
  }
  return { File, Paths: { cache: 'cache' } };
});

const isOwnPackage = jest.fn<Promise<boolean>, [string]>();
NativeModules.AppPackage = { isOwnPackage };
const { downloadAppPackage, installAppPackage } =
  require('./appPackage') as typeof import('./appPackage');

test('an update comes encrypted, replaces an older file and can be installed', async () => {
  jest.replaceProperty(buildConfigure, 'isRelease', true);
  mockFiles.add('cache/kelpa.apk');
  const file = await downloadAppPackage('http://files.example.com/kelpa.apk', () => {});
  expect(mockAddresses).toEqual(['https://files.example.com/kelpa.apk']);
  isOwnPackage.mockResolvedValue(true);
  await installAppPackage(file);
  expect(startActivityAsync).toHaveBeenCalledWith(
    'android.intent.action.VIEW',
    expect.objectContaining({ data: 'content:cache/kelpa.apk' }),
  );
});

test('a package of another app is never installed', async () => {
  jest.mocked(startActivityAsync).mockClear();
  isOwnPackage.mockResolvedValue(false);
  await expect(installAppPackage('cache/kelpa.apk')).rejects.toThrow('not this app');
  expect(startActivityAsync).not.toHaveBeenCalled();
});
