import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { radii, spacing } from '@/components/tokens';

/** Holds the one result that a page is about. */
export const ImageBackgroundCard = ({ children }: { children: ReactNode }) => (
  <LinearGradient
    colors={['#1071f5', '#3caffc']}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 1 }}
    style={styles.card}
  >
    {children}
  </LinearGradient>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xl,
    paddingHorizontal: spacing.lg,
    borderRadius: radii.card,
  },
});
