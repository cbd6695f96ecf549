import type { ReactNode, Ref } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';

interface Props {
  ref?: Ref<ScrollView>;
  /** Stands above the tabs. */
  title?: ReactNode;
  /** Stay in sight on iOS while the sections scroll under them. */
  tabs?: ReactNode;
  children: ReactNode;
}

/** What scrolls under the bar of a report item: its sections, one below the other. */
export const DetailPage = ({ ref, title, tabs, children }: Props) => (
  <ScrollView
    ref={ref}
    stickyHeaderIndices={tabs && Platform.OS === 'ios' ? [1] : undefined}
    style={styles.page}
    contentContainerStyle={styles.content}
  >
    {title}
    {tabs}
    <View style={[styles.sections, !!tabs && styles.belowTabs]}>{children}</View>
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: spacing.lg + appConstants.touchBarHeight },
  sections: { gap: spacing.md },
  belowTabs: { marginTop: spacing.md },
});
