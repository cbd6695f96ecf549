import { appConstants } from '@/core/constants';
import { environment } from '@/core/environment';
import { toastService } from '@/core/overlays/toastService';
import { device } from '@/platform/device';
import { channelName, selfUpdate } from '@/platform/distribution';
import { openUrl } from '@/platform/systemLinks';

/** Builds of this channel are updated by the handset maker's own market app. */
export const marketChannel = '1008';

const open = (url: string) =>
  openUrl(url).catch(() => toastService.show({ type: 'error', message: '无法打开下载页面' }));

export const openAppStore = (channel = '', packageId = device.packageId, toUpdate = false) => {
  if (selfUpdate) selfUpdate.openAppStore?.(channel, packageId, toUpdate);
  else open(appConstants.appDownloadUrl.appUpdateUrl);
};

export const openAppleStore = () => open(appConstants.appDownloadUrl.ios);

export const openMarket = () => {
  if (channelName === marketChannel) openAppStore(marketChannel, device.packageId, true);
  else open(appConstants.appDownloadUrl.appUpdateUrl);
};

/** The official page with this build's channel. */
export const openDownloadPage = () =>
  open(`${environment.androidChannelDownLoadUrl}?channel=${encodeURIComponent(channelName)}`);
