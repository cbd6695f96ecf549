import { appConstants } from '@/core/constants';
import { toastService } from '@/core/overlays/toastService';
import { device } from '@/platform/device';
import { openUrl } from '@/platform/systemLinks';
import { ErrorPage } from './ErrorPage';

const { ios, android } = appConstants.appDownloadUrl;

const download = () => {
  openUrl(device.os === 'ios' ? ios : android).catch(() =>
    toastService.show({ message: '无法打开应用商店', type: 'error' }),
  );
};

/** This version of the app is too old for the content. */
export const UpdateApp = ({ hasPaddingTop }: { hasPaddingTop?: boolean }) => (
  <ErrorPage
    drawing="AppUpdate"
    message="应用当前版本过低，将无法查看相关内容"
    detail="请前往应用商店下载新的版本"
    buttonText="立即更新"
    onPress={download}
    hasPaddingTop={hasPaddingTop}
  />
);
