import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { appConstants } from '@/core/constants';
import { FullButton } from '../FullButton';
import { FONT_BLACK, FONT_LIGHT_BLACK, fonts, spacing } from '../tokens';
import { Drawing, type DrawingName } from './Drawing';

interface Props {
  drawing: DrawingName;
  message: ReactNode;
  detail?: string;
  buttonText?: string;
  /** Without it there is no button. */
  onPress?: () => void;
  /** Starts below the bar that lies over the page. */
  hasPaddingTop?: boolean;
}

/** What all error pages look like: a drawing, a few words and at most one button. */
export const ErrorPage = ({
  drawing,
  message,
  detail,
  buttonText,
  onPress,
  hasPaddingTop = true,
}: Props) => (
  <ScrollView
    style={styles.page}
    contentContainerStyle={[styles.content, hasPaddingTop && styles.belowBar]}
  >
    <Drawing name={drawing} />
    <Text style={styles.message}>{message}</Text>
    {detail && <Text style={styles.detail}>{detail}</Text>}
    {onPress && (
      <FullButton handlePress={onPress} style={styles.button}>
        {buttonText}
      </FullButton>
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { backgroundColor: '#fff' },
  content: {
    alignItems: 'center',
    paddingTop: spacing.xl,
    paddingHorizontal: 32,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  belowBar: { paddingTop: appConstants.secondaryHeaderHeight + 80 },
  message: {
    ...fonts.medium,
    marginTop: spacing.md,
    fontSize: 16,
    lineHeight: 25,
    color: FONT_BLACK,
    textAlign: 'center',
  },
  detail: {
    ...fonts.regular,
    maxWidth: 272,
    marginTop: spacing.sm,
    fontSize: 14,
    lineHeight: 22,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
  button: { minWidth: 168, marginTop: 28, paddingHorizontal: spacing.xl, borderRadius: 22 },
});
