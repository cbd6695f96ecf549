import { appConstants } from '@/core/constants';
import { environment } from '@/core/environment';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { updateUrlParams } from '@/core/utils';
import { dlParse } from '@/navigation/deepLinks';
import { tracker, trackTopics } from '@/navigation/tracker';
import { openUrl } from '@/platform/systemLinks';
import { launchMiniProgram } from './miniProgram';

export const gotoProductUpgrade = (barcode = '', entry = '') => {
  const address = environment.webUrl + appConstants.webLink.upgradeEntry;
  dlParse(updateUrlParams(address, { barcode, entry }));
};

/** Tells where a product that this app can't bind is handled. */
export const gotoSupportPlatform = ({ type, msg }: { type: string; msg: string }) => {
  const elsewhere =
    type === 'WMP'
      ? {
          text: '前往小程序',
          onPress: () => launchMiniProgram({ userName: appConstants.wechatProgram.quickCheck }),
        }
      : {
          text: '去升级',
          onPress: () => {
            openUrl(appConstants.appDownloadUrl.appUpdateUrl).catch(() =>
              toastService.show({ message: '无法打开应用商店', type: 'error' }),
            );
          },
        };
  alertService.alert('提示', msg, [{ text: '知道了' }, elsewhere]);
};

export const upgradeTrack = (
  upgradeSource: string,
  projectId: string | number,
  projectTitle: string,
  extra: Record<string, unknown> = {},
) => {
  tracker(trackTopics.CLICK_BUTTON, {
    params: { ...extra, upgradeSource, projectId, projectTitle },
    purpose: { purpose: 'UPGRADE_ENTRANCE', text: projectTitle },
  });
};
