import { updateRemind } from '@/core/api/appVersions';
import { device } from '@/platform/device';
import { channelName, isMarketBuild } from '@/platform/distribution';
import { getOPPOPackageInfo } from './marketVersion';

/** Offers a newer version of the app, if the service wants this build to be reminded. */
export const checkUpdate = async (): Promise<void> => {
  const { buildNumber } = device;
  const { data } = await updateRemind({ versionCode: buildNumber, versionChannel: channelName });
  if (!data?.needRemind) return;
  if (isMarketBuild) {
    const offered = await getOPPOPackageInfo();
    if (offered && Number(offered.fullVersionCode) <= buildNumber) return;
  }
  const { versionUpgradeModal } = await import('./VersionUpgrade');
  const { updateContent, channelUrl, forceUpdate, newAppVersion, updateChannel } = data;
  versionUpgradeModal.show(updateContent, channelUrl, forceUpdate, newAppVersion, updateChannel);
};
