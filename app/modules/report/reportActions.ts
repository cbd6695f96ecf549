import { gotoProductUpgrade } from '@/components/productUpgrade';
import type { ViewRef } from '@/components/share/capture';
import type { ShareData } from '@/components/share/shareDataReport';
import { spliceImgAndOpenSharePanelV2 } from '@/components/share/spliceImgAndOpenSharePanel';
import { appConstants } from '@/core/constants';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { navigator } from '@/navigation/navigator';
import { track, tracker, trackTopics } from '@/navigation/tracker';
import { device } from '@/platform/device';
import { openUrl } from '@/platform/systemLinks';
import { getReportModule } from './reportModules';

/** A scene as its thunk has cached it; an empty record when it has not. */
export const fetchSceneData = <Scene>(
  scenes: Record<string, Scene | undefined>,
  barcode: string,
  entryId: string | number,
): Partial<Scene> => scenes[`${barcode}-${entryId}`] ?? {};

/** Shares what a view shows, web content included, over the code of the chat platform. */
export const popReportShareModal = ({
  shareData,
  childrenNode,
  entranceSource,
}: {
  shareData?: ShareData;
  childrenNode: ViewRef;
  entranceSource: string;
}) => {
  track(trackTopics.SHARE_ENTRANCE, { entranceSource });
  tracker(trackTopics.CLICK_BUTTON, {
    purpose: { purpose: trackTopics.SHARE_ENTRANCE, text: entranceSource },
  });
  spliceImgAndOpenSharePanelV2({
    shareData,
    nodeRefList: [childrenNode],
    isIncludeWebView: true,
    qrcodeType: 'WECHAT_QRCODE',
  });
};

export const projectEntranceTrack = ({
  projectId,
  projectName,
  entranceSource = '健康报告',
  resultType,
}: {
  projectId: string;
  projectName: string;
  entranceSource?: string;
  resultType?: unknown;
}) => track(trackTopics.PROJECT_ENTRANCE, { projectId, projectName, entranceSource, resultType });

const openDownloadLink = () => {
  const { ios, android } = appConstants.appDownloadUrl;
  openUrl(device.os === 'ios' ? ios : android).catch(() =>
    toastService.show({ type: 'error', message: '无法打开下载页面' }),
  );
};

/** For a module that this version can't show. */
export const showUpdateTips = () =>
  alertService.alert('温馨提示', '当前版本不支持查看当前内容，请更新到最新版本后尝试', [
    { text: '取消', isCancel: true },
    { text: '立即更新', onPress: openDownloadLink },
  ]);

export const singleProductPiwik = () => gotoProductUpgrade();

/** Opens a module's list as the product of the barcode, or of the current one, has it. */
export const openReportList = (module: string, barcode?: string) => {
  const entry = getReportModule(module, barcode);
  if (entry?.gotoList) entry.gotoList(navigator);
  else showUpdateTips();
};
