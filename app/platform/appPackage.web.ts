import type { DownloadProgress } from './appPackage';
import { buildKind } from './buildKind';
import { fetchWithProgress } from './fetchWithProgress';

export type { DownloadProgress };

/** A page needs no package; outside release builds the way through an update can be tried. */
export const canUpdateInApp = !buildKind.isRelease;

export const downloadAppPackage = async (
  url: string,
  onProgress: (progress: DownloadProgress) => void,
): Promise<string> => {
  await fetchWithProgress(url, onProgress);
  return url;
};

export const needsInstallSetting = async (): Promise<boolean> => false;

export const appPackageExists = async (_path: string): Promise<boolean> => true;

export const installAppPackage = async (path: string): Promise<void> => {
  window.alert(`系统将安装应用包：\n${path}`);
};
