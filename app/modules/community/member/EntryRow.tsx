import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, LINE, spacing } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  picture: ReactNode;
  onPress: () => void;
  children: ReactNode;
}

/** A row of a member's page that leads further. */
export const EntryRow = ({ picture, onPress, children }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {picture}
    <View style={styles.texts}>{children}</View>
    <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.lg,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  pressed: { opacity: 0.4 },
  texts: { flex: 1, gap: 2 },
});
