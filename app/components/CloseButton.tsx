import { Platform, Pressable, StyleSheet } from 'react-native';
import { appConstants } from '@/core/constants';
import { Blur } from './Blur';
import { IconFont } from './IconFont';

interface Props {
  handlePress?: () => void;
  /** Lies over the blurred backdrop. */
  backgroundColor?: string;
  color?: string;
}

/** Floats at the top right of a screen without a navigation bar. */
export const CloseButton = ({
  handlePress,
  backgroundColor = Platform.OS === 'ios' ? 'rgba(222, 222, 226, 0.7)' : '#f7f7f7',
  color,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="关闭"
    hitSlop={{ top: 18, right: 18, bottom: 12, left: 12 }}
    onPress={handlePress}
    style={({ pressed }) => [styles.box, pressed && styles.pressed]}
  >
    <Blur style={[styles.circle, { backgroundColor }]} wrapperStyle={styles.glyph}>
      <IconFont name="ic_20_close_small" size={20} color={color} />
    </Blur>
  </Pressable>
);

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: Platform.OS === 'android' ? appConstants.statusBarHeight : 18,
    right: 18,
    zIndex: 99,
    width: 50,
    height: 50,
    alignItems: 'flex-end',
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
  circle: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
  glyph: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
