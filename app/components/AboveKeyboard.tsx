import { KeyboardAvoidingView, Platform, type ViewProps } from 'react-native';

/** What it holds stays above the keyboard. On Android every screen ends there by itself. */
export const AboveKeyboard = (props: ViewProps) => (
  <KeyboardAvoidingView behavior="padding" enabled={Platform.OS === 'ios'} {...props} />
);
