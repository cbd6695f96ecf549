import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { FullButton } from '@/components/FullButton';
import { FONT_LIGHT_BLACK, fonts, spacing, textStyles } from '@/components/tokens';

interface StepButton {
  text: string;
  onPress: () => void;
  /** Does not lead on. */
  isPlain?: boolean;
}

interface Props {
  /** Above the title. */
  picture?: ReactNode;
  title: string;
  subtitle?: string;
  /** Side by side at the lower edge. */
  buttons: StepButton[];
  children?: ReactNode;
}

/** What the steps of the sheet have in common. */
export const StepPage = ({ picture, title, subtitle, buttons, children }: Props) => (
  <View style={styles.page}>
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      {picture && <View style={styles.picture}>{picture}</View>}
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {children}
    </ScrollView>
    <View style={styles.buttons}>
      {buttons.map(({ text, onPress, isPlain }) => (
        <FullButton
          key={text}
          type={isPlain ? 'emphasis' : 'normal'}
          handlePress={onPress}
          style={styles.button}
        >
          {text}
        </FullButton>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingTop: spacing.xl, paddingHorizontal: spacing.xl },
  picture: { alignItems: 'center', marginBottom: spacing.md },
  title: { ...textStyles.headline, textAlign: 'center' },
  subtitle: {
    ...fonts.regular,
    marginTop: spacing.xs,
    fontSize: 13,
    lineHeight: 20,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
  buttons: {
    flexDirection: 'row',
    gap: spacing.md,
    paddingVertical: spacing.lg,
    paddingHorizontal: spacing.xl,
  },
  button: { flex: 1 },
});
