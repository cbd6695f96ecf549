import type { Ref } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { IconFont } from './IconFont';
import { ACTION_BLUE, FONT_BLACK, FONT_LIGHT_BLACK, fonts, PAGE_GROUND, radii } from './tokens';

interface Props extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** Of the frame around the text. */
  style?: StyleProp<ViewStyle>;
}

export const SearchField = ({ placeholder = '搜索', style, ...input }: Props) => (
  <View style={[styles.frame, style]}>
    <IconFont name="ic_20_search" size={20} color={FONT_LIGHT_BLACK} />
    <TextInput
      accessibilityLabel={placeholder}
      allowFontScaling={false}
      autoCapitalize="none"
      autoCorrect={false}
      clearButtonMode="while-editing"
      placeholder={placeholder}
      placeholderTextColor={FONT_LIGHT_BLACK}
      returnKeyType="search"
      selectionColor={ACTION_BLUE}
      underlineColorAndroid="transparent"
      {...input}
      style={styles.input}
    />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 8,
    borderRadius: radii.button,
    backgroundColor: PAGE_GROUND,
  },
  input: {
    ...fonts.regular,
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 14,
    color: FONT_BLACK,
  },
});
