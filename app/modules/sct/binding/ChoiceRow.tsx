import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, FONT_LIGHT_BLACK, LINE, spacing, textStyles } from '@/components/tokens';

interface Props {
  /** What the choice is about, for screen readers. */
  label: string;
  value?: string;
  placeholder?: string;
  onPress: () => void;
}

/** Shows what was chosen in a panel, and opens the panel. */
export const ChoiceRow = ({ label, value, placeholder = '未选择', onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`${label}，${value || placeholder}`}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Text style={[styles.text, !value && styles.empty]}>{value || placeholder}</Text>
    <View style={styles.arrow}>
      <IconFont name="ic_20_arrow_small" size={20} color={ARROW_GREY} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: spacing.md,
    borderBottomWidth: 1,
    borderBottomColor: LINE,
  },
  pressed: { opacity: 0.6 },
  text: { ...textStyles.body, flex: 1 },
  empty: { color: FONT_LIGHT_BLACK },
  arrow: { transform: [{ rotate: '90deg' }] },
});
