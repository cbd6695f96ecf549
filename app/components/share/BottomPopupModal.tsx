import { Image, Platform, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { Blur } from '../Blur';
import { SlidingModal } from '../SlidingModal';
import { ACTION_BLUE, fonts, PAGE_GROUND, PURE_WHITE, radii } from '../tokens';
import { BottomShareBar, type BottomShareBarProps } from './BottomShareBar';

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
      <Pressable
        accessibilityRole="button"
        onPress={onPressCancel}
        style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
      >
        <Text style={styles.cancelText}>取消</Text>
      </Pressable>
    </Blur>
  </SlidingModal>
);

const { statusBarHeight, touchBarHeight } = appConstants;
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
  cancel: {
    minHeight: 50 + touchBarHeight,
    paddingBottom: touchBarHeight,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: PURE_WHITE,
  },
  pressed: { backgroundColor: PAGE_GROUND },
  cancelText: { ...fonts.regular, fontSize: 16, color: ACTION_BLUE },
});
