import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';

interface Props extends Pick<ScrollViewProps, 'stickyHeaderIndices'> {
  ref?: Ref<ScrollView>;
  children: ReactNode;
}

/** What scrolls under the bar of a report item: its sections, one below the other. */
export const DetailPage = ({ children, ...scroll }: Props) => (
  <ScrollView {...scroll} style={styles.page} contentContainerStyle={styles.content}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: spacing.md, paddingBottom: spacing.lg + appConstants.touchBarHeight },
});
