import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { List, type ListEntry } from '@/modules/mine/List';

interface Props {
  title: string;
  groups: ListEntry[][];
  /** Below the rows. */
  children?: ReactNode;
}

/** A page of settings: groups of rows that lead on. */
export const RowsPage = ({ title, groups, children }: Props) => (
  <View style={styles.page}>
    <KLNavigationBar left="back" middle={title} right="placeholder" />
    <ScrollView contentContainerStyle={styles.content}>
      {groups.map((listData, index) => (
        <View key={index} style={styles.group}>
          <List listData={listData.map((row) => ({ ...row, style: styles.row }))} />
        </View>
      ))}
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: '#f3f3f5' },
  content: {
    gap: spacing.md,
    paddingTop: spacing.md,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  group: { paddingLeft: spacing.lg, overflow: 'hidden', backgroundColor: '#fff' },
  // Puts the line under the last row past the group's edge, and the others' up to it.
  row: { marginBottom: -screenMetrics.onePt, paddingRight: 12 },
});
