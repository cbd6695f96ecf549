import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, Text, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { FONT_LIGHT_BLACK, FONT_RED, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { useStepAction } from './useStepAction';

interface Props {
  title?: string;
  /** In the bar, for a page that is read rather than answered. */
  barTitle?: string;
  /** A sentence in place of a heading. */
  isLongTitle?: boolean;
  note?: string;
  /** The note is about something that can't be mended later. */
  isUrgent?: boolean;
  onBack?: () => void;
  /** Lets the user leave the question out. */
  onSkip?: () => unknown;
  /** The button at the foot. */
  next?: {
    onPress: () => unknown;
    text?: string;
    isReady?: boolean;
    isLoading?: boolean;
  };
  /** The button below it. */
  other?: {
    onPress: () => unknown;
    text: string;
    isReady?: boolean;
    type?: 'emphasis' | 'link';
  };
  children?: ReactNode;
}

/** A screen of the binding: one question, its answer, and the way on at the foot. */
export const StepPage = ({
  title,
  barTitle,
  isLongTitle = false,
  note,
  isUrgent = false,
  onBack,
  onSkip,
  next,
  other,
  children,
}: Props) => {
  const run = useStepAction();
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // On Android every screen ends above the keyboard.
      enabled={Platform.OS === 'ios'}
      style={styles.page}
    >
      <KLNavigationBar
        left={{ type: 'back', params: { onPress: onBack } }}
        middle={barTitle}
        right={
          onSkip
            ? {
                type: 'textButton',
                params: {
                  text: '跳过',
                  textStyles: styles.skip,
                  onPress: () => void run(onSkip),
                },
              }
            : 'placeholder'
        }
        isBlur={false}
        hasBottomBorder={false}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        style={styles.scroll}
      >
        {title && (
          <Text
            accessibilityRole="header"
            style={isLongTitle ? textStyles.headline : textStyles.pageTitle}
          >
            {title}
          </Text>
        )}
        {!!note && <Text style={[styles.note, isUrgent && styles.urgent]}>{note}</Text>}
        <View style={title && styles.answer}>{children}</View>
      </ScrollView>
      {next && (
        <View style={styles.foot}>
          <FullButton
            disabled={next.isReady === false}
            disableType="prompt"
            loading={next.isLoading}
            handlePress={() => void run(next.onPress)}
          >
            {next.text ?? '下一步'}
          </FullButton>
          {other && (
            <FullButton
              type={other.type ?? 'emphasis'}
              disabled={other.isReady === false}
              handlePress={() => void run(other.onPress)}
            >
              {other.text}
            </FullButton>
          )}
        </View>
      )}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  skip: { color: FONT_LIGHT_BLACK },
  scroll: { flex: 1, marginTop: appConstants.secondaryHeaderHeight },
  content: { paddingHorizontal: spacing.xl, paddingTop: spacing.lg, paddingBottom: spacing.xl },
  note: { ...textStyles.secondary, marginTop: spacing.sm },
  urgent: { color: FONT_RED },
  answer: { marginTop: spacing.xl },
  foot: {
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.md,
    paddingBottom: spacing.lg + appConstants.touchBarHeight,
  },
});
