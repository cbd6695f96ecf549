import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { PURE_WHITE, radii, spacing, textStyles } from '@/components/tokens';

interface Props {
  text: string;
  width: number;
  /** Where the pointer's middle stands, from the left edge. */
  pointsAt: number;
  style?: StyleProp<ViewStyle>;
}

/** Says something about the button below it; touches go through. */
export const Bubble = ({ text, width, pointsAt, style }: Props) => (
  <View style={[styles.bubble, { width }, style]}>
    <Text style={styles.text}>{text}</Text>
    <IconFont
      name="ic_24_rounder_triangle"
      size={24}
      color={PURE_WHITE}
      style={[styles.pointer, { left: pointsAt - 12 }]}
    />
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    bottom: 12,
    padding: spacing.sm,
    borderRadius: radii.button,
    boxShadow: '0 2px 12px rgba(6, 8, 40, 0.18)',
    backgroundColor: PURE_WHITE,
    pointerEvents: 'none',
  },
  text: { ...textStyles.secondary, textAlign: 'center' },
  pointer: { position: 'absolute', bottom: -15 },
});
