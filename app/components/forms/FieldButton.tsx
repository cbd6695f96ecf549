import { Pressable, StyleSheet, Text } from 'react-native';
import { ACTION_BLUE, FONT_LIGHT_BLACK, fonts } from '../tokens';

interface Props {
  text: string;
  /** What a screen reader says in place of the text. */
  label?: string;
  isDisabled?: boolean;
  isGrey?: boolean;
  onPress: () => void;
}

/** A short text to press at the right end of a field. */
export const FieldButton = ({ text, label, isDisabled, isGrey, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={label}
    aria-disabled={isDisabled}
    hitSlop={{ top: 12, bottom: 12, left: 12, right: 16 }}
    onPress={onPress}
  >
    <Text style={[styles.text, isGrey && styles.grey]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  text: { ...fonts.regular, marginLeft: 12, fontSize: 14, color: ACTION_BLUE },
  grey: { fontVariant: ['tabular-nums'], color: FONT_LIGHT_BLACK },
});
