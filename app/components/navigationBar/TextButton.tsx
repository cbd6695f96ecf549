import {
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { ACTION_BLUE, fonts } from '../tokens';

export interface TextButtonProps {
  text?: string;
  onPress?: () => void;
  disabled?: boolean;
  isBold?: boolean;
  buttonStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

export const TextButton = ({
  text = 'Button',
  onPress,
  disabled = false,
  isBold = false,
  buttonStyles,
  textStyles,
  onLayout,
}: TextButtonProps) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={hitSlop}
    onLayout={onLayout}
    onPress={() => onPress?.()}
    style={buttonStyles}
  >
    <Text
      allowFontScaling={false}
      numberOfLines={1}
      style={[
        styles.text,
        textStyles,
        disabled && styles.disabled,
        isBold ? fonts.medium : fonts.regular,
      ]}
    >
      {text}
    </Text>
  </Pressable>
);

const hitSlop = { top: 10, left: 16, bottom: 10, right: 16 };

const styles = StyleSheet.create({
  text: { fontSize: 15, color: ACTION_BLUE, textAlign: 'right' },
  disabled: { color: '#c8c8cf' },
});
