import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { appConstants } from '@/core/constants';
import { IconFont } from '../IconFont';
import { PURE_WHITE } from '../tokens';

interface Props {
  onPress: () => void;
  /** Any value but "white" gives the dark arrow. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** The back button at the left end of a `HeaderView`. */
export const ReturnBtn = ({ onPress, color = 'white', style }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="返回"
    onPress={onPress}
    style={[styles.target, style]}
  >
    <IconFont name="ic_26_back" size={26} color={color === 'white' ? PURE_WHITE : undefined} />
  </Pressable>
);

const styles = StyleSheet.create({
  target: { height: appConstants.headerHeight, justifyContent: 'center', paddingHorizontal: 16 },
});
