import type { ComponentProps, ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { PURE_WHITE, spacing } from '@/components/tokens';

interface Props {
  icon: ComponentProps<typeof IconFont>['name'];
  color: string;
  isSelected?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One of the pills below an insight. */
export const InsightButton = ({ icon, color, isSelected, onPress, style, children }: Props) => (
  <Pressable
    accessibilityRole="button"
    aria-selected={isSelected}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, style, pressed && styles.pressed]}
  >
    <IconFont name={icon} size={24} color={color} />
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    minWidth: 128,
    minHeight: 48,
    paddingHorizontal: spacing.lg,
    borderRadius: 24,
    backgroundColor: PURE_WHITE,
  },
  pressed: { opacity: 0.7 },
});
