import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { KLNavigationBar } from './navigationBar/KLNavigationBar';
import { PURE_WHITE, spacing } from './tokens';

/** A page with a few words to read. */
export const TextPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.page}>
    <KLNavigationBar left="back" middle={title} right="placeholder" isBlur={false} />
    <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PURE_WHITE },
  content: {
    gap: spacing.sm,
    padding: spacing.xl,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
});
