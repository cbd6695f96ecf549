import { Platform } from 'react-native';
import { nativeModule, unavailable } from './nativeModule';

export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}

interface PackageModule {
  /** Whether a file is this app: the same package id, signed with the same certificate. */
  isOwnPackage(path: string): Promise<boolean>;
  /** Whether the user lets this app install others. */
  canInstall(): Promise<boolean>;
}

const packageModule = nativeModule<PackageModule>('AppPackage');

/** Without the check of its signature no package is installed, so none is downloaded either. */
export const canUpdateInApp = packageModule !== undefined;

/** Loads the package into the app's own folder, where no other app can exchange it. */
export const downloadAppPackage = async (
  url: string,
  onProgress: (progress: DownloadProgress) => void,
): Promise<string> => {
  const [{ File, Paths }, { toStrictAddress }] = await Promise.all([
    import('expo-file-system'),
    import('./files'),
  ]);
  const target = new File(Paths.cache, 'kelpa.apk');
  if (target.exists) target.delete();
  const file = await File.downloadFileAsync(toStrictAddress(url), target, {
    onProgress: ({ bytesWritten, totalBytes }) =>
      onProgress({ receivedBytes: bytesWritten, totalBytes }),
  });
  return file.uri;
};

/** From Android 10 on the system's installer asks by itself. */
export const needsInstallSetting = async (): Promise<boolean> =>
  Platform.OS === 'android' &&
  Platform.Version >= 26 &&
  Platform.Version <= 28 &&
  !(await packageModule?.canInstall());

export const appPackageExists = async (path: string): Promise<boolean> => {
  const { File } = await import('expo-file-system');
  return new File(path).exists;
};

const grantReading = 1;

export const installAppPackage = async (path: string): Promise<void> => {
  if (!packageModule) throw unavailable('Installing packages');
  if (!(await packageModule.isOwnPackage(path))) throw new Error('The package is not this app');
  const [{ File }, { startActivityAsync }] = await Promise.all([
    import('expo-file-system'),
    import('expo-intent-launcher'),
  ]);
  await startActivityAsync('android.intent.action.VIEW', {
    data: new File(path).contentUri,
    type: 'application/vnd.android.package-archive',
    flags: grantReading,
  });
};
