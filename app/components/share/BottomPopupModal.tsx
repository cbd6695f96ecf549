import { Image, Platform, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { Blur } from '../Blur';
import { SlidingModal } from '../SlidingModal';
import { radii } from '../tokens';
import { BottomShareBar, type BottomShareBarProps } from './BottomShareBar';
import { CancelButton } from './CancelButton';

interface Props extends Omit<BottomShareBarProps, 'getImgUri'> {
  isVisible?: boolean;
  /** Shows the picture above the sheet. */
  isShowShareImage?: boolean;
  /** The cancel button, a tap beside the sheet or the back key. */
  onPressCancel: () => void;
  /** It has slid out. */
  onClosed?: () => void;
}

/** The share bar in a sheet over the dimmed screen. */
export const BottomPopupModal = ({
  isVisible = true,
  isShowShareImage = false,
  onPressCancel,
  onClosed,
  ...bar
}: Props) => (
  <SlidingModal
    isVisible={isVisible}
    from="bottom"
    duration={200}
    onDismiss={onPressCancel}
    onClosed={onClosed}
    style={styles.panel}
  >
    {isShowShareImage && (
      <ScrollView style={styles.preview}>
        <Pressable accessible={false} tabIndex={-1} onPress={onPressCancel}>
          <View onStartShouldSetResponder={() => true} style={styles.picture}>
            <Image
              accessibilityLabel="要分享的图片"
              source={{ uri: bar.imgUri }}
              resizeMode="contain"
              style={StyleSheet.absoluteFill}
            />
          </View>
        </Pressable>
      </ScrollView>
    )}
    <Blur blurType="xlight" style={styles.sheet}>
      <BottomShareBar {...bar} />
      <CancelButton onPress={onPressCancel} />
    </Blur>
  </SlidingModal>
);

const { statusBarHeight } = appConstants;
const pictureWidth = screenMetrics.window.width - 120;

const styles = StyleSheet.create({
  panel: { top: 0, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  preview: { flex: 1, marginTop: statusBarHeight },
  picture: {
    alignSelf: 'center',
    width: pictureWidth,
    height: (pictureWidth * 552) / 255,
    marginVertical: 20,
  },
  sheet: {
    borderTopLeftRadius: radii.card,
    borderTopRightRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: Platform.OS === 'ios' ? 'rgba(250, 250, 250, 0.85)' : 'rgb(250, 250, 250)',
  },
});
