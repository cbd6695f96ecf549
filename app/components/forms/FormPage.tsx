import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { FullButton } from '../FullButton';
import { KLNavigationBar } from '../navigationBar/KLNavigationBar';
import type { NavBarSlot } from '../navigationBar/NavBarItem';
import { FONT_RED, PAGE_GROUND, PURE_WHITE, spacing, textStyles } from '../tokens';
import { useAskBeforeLeaving } from './useAskBeforeLeaving';
import { useFieldInSight } from './useFieldInSight';
import { useIsInFront } from './useIsInFront';
import { useSendOnce } from './useSendOnce';

interface FormButton {
  text: string;
  /** The button takes no further press until what this returns is settled. */
  onPress: () => unknown;
  /** False while something that is needed is missing. */
  isReady?: boolean;
  /** Only for work that leaves the form usable: `useSendAndClose` covers the screen itself. */
  isLoading?: boolean;
}

interface Props {
  /** In the page; a form has this title or the one in the bar. */
  title?: string;
  barTitle?: string;
  /** A sentence in place of a heading. */
  isLongTitle?: boolean;
  note?: string;
  /** The note is about something that can't be mended later. */
  isUrgent?: boolean;
  /** Right in the bar. */
  right?: NavBarSlot;
  /** Replaces the way back to the screen below. */
  onBack?: () => void;
  /** What was typed or chosen differs from what is saved: leaving asks first. */
  hasChanges?: boolean;
  /** The form's own button, at the foot. */
  main?: FormButton;
  /** The second choice, below it. */
  other?: FormButton & { type?: 'emphasis' | 'link' };
  /** Puts the main button into the bar, opposite "取消": for a form of a single field. */
  isShort?: boolean;
  /** The fields stand in white cards. */
  hasCards?: boolean;
  children?: ReactNode;
}

/**
 * The page of every screen that writes. It asks before unsaved changes get lost, keeps the field in
 * use and the buttons above the keyboard, and lets nothing be pressed twice. Send with
 * `useSendAndClose`.
 */
export const FormPage = ({
  title,
  barTitle,
  isLongTitle = false,
  note,
  isUrgent = false,
  right = 'placeholder',
  onBack,
  hasChanges = false,
  main,
  other,
  isShort = false,
  hasCards = false,
  children,
}: Props) => {
  const isInFront = useIsInFront();
  const press = useSendOnce(async (button: FormButton) => {
    if (isInFront()) await button.onPress();
  });
  const { scroller, content } = useFieldInSight();
  useAskBeforeLeaving(hasChanges);

  const hasFoot = main && !isShort;

  const cancel = () => {
    if (isInFront()) navigator.pop();
  };
  const shortBar = main && {
    left: { type: 'textButton' as const, params: { text: '取消', onPress: onBack ?? cancel } },
    right: {
      type: 'textButton' as const,
      params: {
        text: main.text,
        isBold: true,
        disabled: main.isReady === false,
        onPress: () => void press(main),
      },
    },
  };

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // On Android every screen ends above the keyboard.
      enabled={Platform.OS === 'ios'}
      style={[styles.page, hasCards && styles.ground]}
    >
      <KLNavigationBar
        left={{ type: 'back', params: { onPress: onBack } }}
        middle={barTitle}
        right={right}
        isBlur={false}
        hasBottomBorder={!!barTitle}
        {...(isShort && shortBar)}
      />
      <ScrollView
        {...scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[
          styles.content,
          hasCards && styles.cards,
          !hasFoot && styles.toEdge,
        ]}
        style={styles.scroll}
      >
        <View ref={content} style={styles.filling}>
          {!!title && (
            <Text
              accessibilityRole="header"
              style={isLongTitle ? textStyles.headline : textStyles.pageTitle}
            >
              {title}
            </Text>
          )}
          {!!note && <Text style={[styles.note, isUrgent && styles.urgent]}>{note}</Text>}
          <View style={[styles.filling, !!title && styles.fields]}>{children}</View>
        </View>
      </ScrollView>
      {hasFoot && (
        <View style={styles.foot}>
          <FullButton
            disabled={main.isReady === false}
            disableType="prompt"
            loading={main.isLoading}
            handlePress={() => void press(main)}
          >
            {main.text}
          </FullButton>
          {other && (
            <FullButton
              type={other.type ?? 'emphasis'}
              disabled={other.isReady === false}
              loading={other.isLoading}
              handlePress={() => void press(other)}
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
  ground: { backgroundColor: PAGE_GROUND },
  scroll: { flex: 1, marginTop: appConstants.secondaryHeaderHeight },
  content: {
    flexGrow: 1,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.lg,
    paddingBottom: spacing.xl,
  },
  toEdge: { paddingBottom: spacing.xl + appConstants.touchBarHeight },
  filling: { flexGrow: 1 },
  cards: { paddingHorizontal: spacing.lg },
  note: { ...textStyles.secondary, marginTop: spacing.sm },
  urgent: { color: FONT_RED },
  fields: { marginTop: spacing.xl },
  foot: {
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.md,
    paddingBottom: spacing.lg + appConstants.touchBarHeight,
  },
});
