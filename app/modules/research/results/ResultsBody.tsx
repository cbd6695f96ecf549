import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { LINE, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  /** Stands above the results. */
  top: ReactNode;
  children: ReactNode;
  /** Stands below them. */
  bottom?: ReactNode;
}

/** How questions were answered, under the thanks for it. */
export const ResultsBody = ({ top, children, bottom }: Props) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    {top}
    <View style={styles.results}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={textStyles.headline}>
          问卷结果
        </Text>
        <Text style={textStyles.secondary}>高亮项为你勾选的选项，你可以对比自己和其他人的分布</Text>
      </View>
      {children}
    </View>
    {bottom}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: PURE_WHITE },
  // The end clears the buttons that lie over it.
  content: { paddingHorizontal: 20, paddingBottom: 160 + appConstants.touchBarHeight },
  results: {
    gap: spacing.xl,
    paddingVertical: spacing.xl,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
  },
  heading: { gap: spacing.xs },
});
