import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { device } from '@/platform/device';
import { openUrl } from '@/platform/systemLinks';

/** For content that only a newer app can show. */
export const showUpdateTips = () => {
  const { ios, android } = appConstants.appDownloadUrl;
  alertService.alert('温馨提示', '当前版本不支持查看当前内容，请更新到最新版本后尝试', [
    { text: '取消', isCancel: true },
    {
      text: '立即更新',
      onPress: () => {
        openUrl(device.os === 'ios' ? ios : android).catch(() =>
          toastService.show({ type: 'error', message: '无法打开下载页面' }),
        );
      },
    },
  ]);
};
