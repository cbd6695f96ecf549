import { type ReactNode, useEffect, useRef } from 'react';
import {
  Keyboard,
  KeyboardAvoidingView,
  Platform,
  ScrollView,
  StyleSheet,
  Text,
} from 'react-native';
import { PURE_WHITE, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';

interface Props {
  /** Left out where the bar has it. */
  title?: string;
  subtitle?: string;
  /** The navigation bar, when the screen has one. */
  header?: ReactNode;
  children: ReactNode;
}

/** The page of an account form. Its buttons stay above the keyboard. */
export const FormPage = ({ title, subtitle, header, children }: Props) => {
  const content = useRef<ScrollView>(null);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () =>
      content.current?.scrollToEnd(),
    );
    return () => subscription.remove();
  }, []);
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // On Android every screen ends above the keyboard.
      enabled={Platform.OS === 'ios'}
      style={styles.page}
    >
      {header}
      <ScrollView
        ref={content}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        style={styles.scroll}
      >
        {title && (
          <>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.subtitle}>{subtitle}</Text>
          </>
        )}
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  scroll: { marginTop: appConstants.secondaryHeaderHeight },
  content: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 24 },
  title: textStyles.pageTitle,
  subtitle: {
    ...textStyles.secondary,
    minHeight: 20,
    marginTop: 4,
    marginBottom: 16,
  },
});
