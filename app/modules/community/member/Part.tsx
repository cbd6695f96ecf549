import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionHeading } from '@/components/SectionHeading';
import { spacing } from '@/components/tokens';

/** A section of a member's page. */
export const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.part}>
    <SectionHeading title={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  part: { paddingTop: spacing.xl, paddingHorizontal: spacing.lg },
});
