import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { device } from '@/platform/device';
import { openUrl } from '@/platform/systemLinks';

/** Where the newest app can be had. */
export const openDownloadPage = () => {
  const { ios, android } = appConstants.appDownloadUrl;
  openUrl(device.os === 'ios' ? ios : android).catch(() =>
    toastService.show({ type: 'error', message: '无法打开下载页面' }),
  );
};

/** For content that only a newer app can show. */
export const showUpdateTips = () => {
  alertService.alert('温馨提示', '当前版本不支持查看当前内容，请更新到最新版本后尝试', [
    { text: '取消', isCancel: true },
    { text: '立即更新', onPress: openDownloadPage },
  ]);
};
