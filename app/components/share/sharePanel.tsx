import type { ShareData } from './shareDataReport';
import type { WebCard } from './shareToWeixin';

export interface SharePanelOptions extends WebCard {
  /** Values of `bottomPopupChannel`. */
  shareChannels?: readonly string[];
  imgUri?: string;
  /** Shows the picture above the sheet. */
  isShowShareImage?: boolean;
  /** The two chat channels only call back. */
  isNeedChannelCbEvent?: boolean;
  /** Goes with the report of the share. */
  shareData?: ShareData;
  shareSuccessCb?: (channel: string) => void;
  shareFailCb?: (channel: string) => void;
  switchPersonCb?: () => void;
  webviewRefreshCb?: () => void;
  webviewTextSizeCb?: () => void;
  wechatClickCb?: () => void;
  wechatTimeLineClickCb?: () => void;
  /** Without effect, like the next one. */
  headImageUrl?: string;
  weiboClickCb?: () => void;
}

export const sharePanel = {
  show(_options: SharePanelOptions) {
    throw new Error('Not built yet');
  },
};
