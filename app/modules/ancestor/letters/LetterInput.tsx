import { Platform, Pressable, StyleSheet, View } from 'react-native';
import { AutoResizeTextInput } from '@/components/forms/AutoResizeTextInput';
import { IconFont } from '@/components/IconFont';
import {
  BLUE,
  BORDER_COLOR,
  FONT_BLACK,
  FONT_LIGHT_BLACK,
  PURE_WHITE,
  spacing,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';

interface Props {
  text: string;
  onChange: (text: string) => void;
  onSend: () => void;
  onChooseImage: () => void;
}

export const LetterInput = ({ text, onChange, onSend, onChooseImage }: Props) => (
  <View style={styles.bar}>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="发送图片"
      hitSlop={8}
      onPress={onChooseImage}
      style={styles.icon}
    >
      <IconFont name="ic_26_photo" size={26} color={FONT_LIGHT_BLACK} />
    </Pressable>
    <AutoResizeTextInput
      value={text}
      onChangeText={onChange}
      placeholder="发消息"
      placeholderTextColor="#c1c1c9"
      accessibilityLabel="发消息"
      minHeight={40}
      maxHeight={90}
      // Elsewhere the key begins a new line.
      returnKeyType={Platform.OS === 'ios' ? 'send' : undefined}
      submitBehavior={Platform.OS === 'ios' ? 'submit' : 'newline'}
      onSubmitEditing={Platform.OS === 'ios' ? onSend : undefined}
      style={styles.field}
    />
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="发送"
      hitSlop={8}
      onPress={onSend}
      style={styles.icon}
    >
      <IconFont name="ic_26_arrow_circle" size={26} color={text ? BLUE : '#d2d2d8'} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.sm,
    paddingBottom: spacing.sm + appConstants.touchBarHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: BORDER_COLOR,
    backgroundColor: PURE_WHITE,
  },
  icon: { height: 40, justifyContent: 'center' },
  field: { flex: 1, color: FONT_BLACK },
});
