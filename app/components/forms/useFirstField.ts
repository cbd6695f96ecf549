import { useRef } from 'react';
import { Platform, type TextInput } from 'react-native';

/**
 * Gives the props of a modal window and of the field in it that has the focus from the start. Android
 * opens the keyboard only in a window that has the focus itself, which comes a moment after the
 * window shows.
 */
export const useFirstField = () => {
  const ref = useRef<TextInput>(null);
  const isAndroid = Platform.OS === 'android';
  const focus = () => setTimeout(() => ref.current?.focus(), 150);
  return {
    modal: { onShow: isAndroid ? focus : undefined },
    field: { ref, autoFocus: !isAndroid },
  };
};
