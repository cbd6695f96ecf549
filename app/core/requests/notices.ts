import { appConstants } from '@/core/constants';
import { guideTipsPopup } from '@/core/overlays/guideTipsPopup';
import { openUrl } from '@/platform/systemLinks';

/** Tells once per run that the service is under maintenance. */
export const createMaintenanceNotice = ({ showClose }: { showClose: boolean }) => {
  let hasShown = false;
  return (message?: string) => {
    if (hasShown) return;
    hasShown = true;
    guideTipsPopup.show({
      title: '服务器维护中',
      image: require('@/assets/images/img_server_maintaining_app.png'),
      message,
      showClose,
    });
  };
};

/** Asks for a newer app, every time the service does. */
export const showUpdateNotice = (message?: string) => {
  guideTipsPopup.show({
    image: require('@/assets/images/img_update.png'),
    message,
    btnList: [{ text: '立即更新' }],
    showClose: true,
    handlePress: () => {
      openUrl(appConstants.appDownloadUrl.appUpdateUrl).catch(() => {});
    },
  });
};
