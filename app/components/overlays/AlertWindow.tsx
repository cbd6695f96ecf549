import { useEffect, useState } from 'react';
import {
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  TextInput,
  useWindowDimensions,
  View,
} from 'react-native';
import type { AlertContent, AlertOption } from '@/core/overlays/overlays';
import { screenMetrics } from '@/core/screenMetrics';
import { useFirstField } from '../forms/useFirstField';
import {
  ACTION_BLUE,
  FONT_BLACK,
  FONT_LIGHT_BLACK,
  fonts,
  LINE,
  PAGE_GROUND,
  PURE_WHITE,
  radii,
  WARM_GREY,
} from '../tokens';
import { DialogWindow } from './DialogWindow';

interface Props extends AlertContent {
  visible?: boolean;
}

const onlyOk: AlertOption[] = [{ text: 'OK' }];

/** For how long a new dialog takes no touches, in milliseconds. */
const SETTLING = 300;

export const AlertWindow = ({
  title,
  message,
  options,
  extraNode,
  messageStyle,
  inputConfig,
  onClose,
  visible = true,
}: Props) => {
  const { modal, field } = useFirstField();
  const { fontScale } = useWindowDimensions();

  // The second tap of a hasty pair must not answer a question that nobody has read.
  const [hasSettled, setHasSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasSettled(true), SETTLING);
    return () => clearTimeout(timer);
  }, []);

  const press = (option: AlertOption) => {
    if (!visible) return;
    option.onPress?.('');
    if (!option.preventClose) onClose();
  };
  const back = () => {
    const option = options?.find(({ isCancel }) => isCancel) ?? options?.[0];
    option?.onPress?.('');
    onClose();
  };

  const buttons = options ?? onlyOk;
  return (
    <DialogWindow {...modal} visible={visible} label={title || undefined} onRequestClose={back}>
      <View style={styles.screen}>
        <View
          accessibilityRole="alert"
          accessibilityViewIsModal
          tabIndex={-1}
          style={[styles.box, !hasSettled && styles.opening]}
        >
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            {!!title && (
              <Text accessibilityRole="header" style={styles.title}>
                {title}
              </Text>
            )}
            {typeof message === 'string'
              ? !!message && <Text style={[styles.message, messageStyle]}>{message}</Text>
              : message}
            {extraNode}
            {inputConfig && (
              <TextInput
                {...field}
                accessibilityLabel={inputConfig.placeholder || title || undefined}
                defaultValue={inputConfig.defaultValue}
                placeholder={inputConfig.placeholder}
                placeholderTextColor={WARM_GREY}
                secureTextEntry={inputConfig.type === 'secure-text'}
                onChangeText={inputConfig.onChangeText}
                style={styles.input}
              />
            )}
          </ScrollView>
          {buttons.length > 0 && (
            <View style={styles.buttons}>
              {buttons.map((option, index) => (
                <Pressable
                  key={index}
                  accessibilityRole="button"
                  onPress={() => press(option)}
                  style={({ pressed }) => [
                    styles.button,
                    fontScale > 1 ? styles.asWideAsText : styles.equallyWide,
                    index > 0 && styles.divided,
                    pressed && styles.pressed,
                  ]}
                >
                  <Text
                    maxFontSizeMultiplier={1.2}
                    style={[styles.label, (index > 0 || !options) && fonts.medium]}
                  >
                    {option.text}
                  </Text>
                </Pressable>
              ))}
            </View>
          )}
        </View>
      </View>
    </DialogWindow>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: '14%',
    paddingVertical: 48,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  box: {
    maxHeight: '100%',
    borderRadius: radii.card,
    overflow: 'hidden',
    backgroundColor: PURE_WHITE,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  opening: { pointerEvents: 'none' },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 12, paddingHorizontal: 20, paddingVertical: 24 },
  title: { ...fonts.semibold, fontSize: 17, color: FONT_BLACK, textAlign: 'center' },
  message: {
    ...fonts.regular,
    fontSize: 13,
    lineHeight: 22,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
  input: {
    ...fonts.regular,
    minHeight: 40,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: radii.button,
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: PAGE_GROUND,
    fontSize: 15,
    color: FONT_BLACK,
  },
  buttons: { flexDirection: 'row', borderTopWidth: screenMetrics.onePt, borderColor: LINE },
  button: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 12,
  },
  // Large text leaves no room for halves of the same width.
  asWideAsText: { flexGrow: 1, flexShrink: 1 },
  equallyWide: { flex: 1 },
  divided: { borderLeftWidth: screenMetrics.onePt, borderColor: LINE },
  pressed: { backgroundColor: PAGE_GROUND },
  label: { ...fonts.regular, fontSize: 17, color: ACTION_BLUE, textAlign: 'center' },
});
