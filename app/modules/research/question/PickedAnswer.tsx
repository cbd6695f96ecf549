import { Keyboard, Pressable, StyleSheet, Text } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, FONT_LIGHT_BLACK, LINE, textStyles } from '@/components/tokens';

interface Props {
  answer?: string;
  placeholder?: string;
  onPress: () => void;
}

/** An answer that is chosen on wheels or in a list, which a press opens. */
export const PickedAnswer = ({ answer, placeholder = '请选择', onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => {
      Keyboard.dismiss();
      onPress();
    }}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={[styles.text, !answer && styles.empty]}>{answer || placeholder}</Text>
    <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: LINE,
  },
  pressed: { opacity: 0.6 },
  text: { ...textStyles.body, flex: 1 },
  empty: { color: FONT_LIGHT_BLACK },
});
