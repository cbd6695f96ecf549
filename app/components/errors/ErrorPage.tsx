import { ScrollView, StyleSheet } from 'react-native';
import { appConstants } from '@/core/constants';
import { PURE_WHITE, spacing } from '../tokens';
import { EmptyContent, type EmptyContentProps } from './EmptyContent';

interface Props extends EmptyContentProps {
  /** Starts below the bar that lies over the page. */
  hasPaddingTop?: boolean;
}

/** What all error pages look like: a drawing, a few words and at most one button. */
export const ErrorPage = ({ hasPaddingTop = true, ...content }: Props) => (
  <ScrollView
    style={styles.page}
    contentContainerStyle={[styles.content, hasPaddingTop && styles.belowBar]}
  >
    <EmptyContent {...content} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: PURE_WHITE },
  content: { paddingBottom: spacing.xl + appConstants.touchBarHeight },
  belowBar: { paddingTop: appConstants.secondaryHeaderHeight },
});
