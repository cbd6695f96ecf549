import { memo } from 'react';
import { appConstants } from '@/core/constants';
import type { ViewRef } from '../share/capture';
import { IconBtn, type IconBtnProps } from './IconBtn';

const { WEIXIN_FRIEND, WEIXIN_TIMELINE, SAVE_TO_ALBUM } = appConstants.bottomPopupChannel;
const defaultChannels = [WEIXIN_FRIEND, WEIXIN_TIMELINE, SAVE_TO_ALBUM];

export interface ShareBtnProps extends Partial<Omit<IconBtnProps, 'icon' | 'handlePress'>> {
  shareChannels?: readonly string[];
  /** The view to share a picture of. */
  childrenRef?: () => ViewRef;
  /** Replaces the sharing. */
  onPress?: () => void;
  /** Which QR code stands at the foot of the picture. */
  qrcodeType?: number;
  isIncludeWebView?: boolean;
}

/** Shares a picture of what the screen shows. */
export const ShareBtn = memo(
  ({
    shareChannels = defaultChannels,
    childrenRef,
    onPress,
    qrcodeType,
    isIncludeWebView = false,
    ...icon
  }: ShareBtnProps) => {
    const share = async () => {
      const view = childrenRef?.();
      if (!view) return;
      const { spliceImgAndOpenSharePanel } = await import('../share/spliceImgAndOpenSharePanel');
      spliceImgAndOpenSharePanel({
        shareChannels,
        nodeRefList: [view],
        isIncludeWebView,
        qrcodeType,
      });
    };
    return <IconBtn {...icon} icon="ic_26_share" handlePress={() => (onPress ?? share)()} />;
  },
);
