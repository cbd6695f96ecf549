import { useEffect, useRef } from 'react';
import { DeviceEventEmitter, Pressable, StyleSheet } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { screenShotOnePic, type ViewRef } from '@/components/share/capture';
import { spliceImgVertical } from '@/components/share/splice';
import { PURE_WHITE, spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';

interface Props {
  /** Any value but "white" gives the dark icon. */
  color?: string;
  /** What to take a picture of; without it nothing happens. */
  nodeRef?: ViewRef;
  /** Gets the path of the picture, which ends with a QR code. */
  pressCb: (path: string) => void;
  qrcodeType: number;
  /** Runs in place of taking the picture. */
  beginShot?: () => void;
}

/** Takes a picture of a view that can be shared. */
export const ShareBtn = ({ color = 'white', nodeRef, pressCb, qrcodeType, beginShot }: Props) => {
  const isBusy = useRef(false);
  const shoot = async () => {
    if (!nodeRef || isBusy.current) return;
    isBusy.current = true;
    try {
      await spliceImgVertical(await screenShotOnePic(nodeRef), qrcodeType, pressCb);
    } catch {
      // There is nothing to share, and no panel opens.
    } finally {
      isBusy.current = false;
    }
  };

  const newest = useRef(shoot);
  newest.current = shoot;
  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener('ScreenshotByBodyTag', () =>
      newest.current(),
    );
    return () => subscription.remove();
  }, []);

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="分享"
      onPress={beginShot ?? shoot}
      style={({ pressed }) => [styles.target, pressed && styles.pressed]}
    >
      <IconFont name="ic_26_share" size={26} color={color === 'white' ? PURE_WHITE : undefined} />
    </Pressable>
  );
};

const styles = StyleSheet.create({
  target: {
    height: appConstants.headerHeight,
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
  },
  pressed: { opacity: 0.5 },
});
