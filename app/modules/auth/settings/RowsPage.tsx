import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { List, type ListEntry } from '@/components/List';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { RowGroup } from '@/components/RowGroup';
import { PAGE_GROUND, spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';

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
        <RowGroup key={index}>
          <List listData={listData} />
        </RowGroup>
      ))}
      {children}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PAGE_GROUND },
  content: {
    gap: spacing.md,
    paddingTop: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
});
