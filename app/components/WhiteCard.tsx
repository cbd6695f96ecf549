import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { PURE_WHITE, radii, spacing, textStyles } from './tokens';

interface Props {
  title?: string;
  /** Makes the whole card a button. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A white card on the grey ground of a page. */
export const WhiteCard = ({ title, onPress, style, children }: Props) => (
  <Pressable
    accessible={!!onPress}
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.card, pressed && styles.pressed, style]}
  >
    {title && (
      <Text accessibilityRole="header" style={textStyles.cardTitle}>
        {title}
      </Text>
    )}
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    gap: spacing.sm,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  pressed: { opacity: 0.7 },
});
