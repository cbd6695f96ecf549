import { Pressable, StyleSheet, Text } from 'react-native';
import { ACTION_BLUE, fonts, PURE_WHITE } from '../tokens';

export interface BlueButtonProps {
  text?: string;
  onPress?: () => void;
}

export const BlueButton = ({ text = 'Button', onPress }: BlueButtonProps) => (
  <Pressable
    accessibilityRole="button"
    hitSlop={hitSlop}
    onPress={() => onPress?.()}
    style={styles.pill}
  >
    <Text allowFontScaling={false} numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </Pressable>
);

const hitSlop = { top: 10, left: 16, bottom: 10, right: 16 };

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 15,
    paddingVertical: 5,
    borderRadius: 100,
    backgroundColor: ACTION_BLUE,
  },
  text: {
    ...fonts.medium,
    fontSize: 13,
    letterSpacing: 0.5,
    color: PURE_WHITE,
    textAlign: 'center',
  },
});
