import { StyleSheet, TextInput, View } from 'react-native';
import { IconFont } from '../IconFont';
import { FONT_BLACK, FONT_LIGHT_BLACK, fonts } from '../tokens';

export interface SearchTextInputProps {
  changeText?: (text: string) => void;
  placeholder?: string;
}

export const SearchTextInput = ({ changeText, placeholder = '搜索' }: SearchTextInputProps) => (
  <View style={styles.field}>
    <IconFont name="ic_20_search" size={20} color={FONT_LIGHT_BLACK} style={styles.icon} />
    <TextInput
      autoFocus
      accessibilityLabel={placeholder}
      allowFontScaling={false}
      clearButtonMode="while-editing"
      placeholder={placeholder}
      placeholderTextColor={FONT_LIGHT_BLACK}
      returnKeyType="search"
      underlineColorAndroid="transparent"
      onChangeText={changeText}
      style={styles.input}
    />
  </View>
);

const styles = StyleSheet.create({
  field: {
    flex: 1,
    marginHorizontal: 16,
    height: 32,
    borderRadius: 8,
    backgroundColor: '#0608280c',
  },
  icon: { position: 'absolute', top: 6, left: 6 },
  input: {
    ...fonts.regular,
    height: 32,
    paddingVertical: 0,
    paddingLeft: 32,
    paddingRight: 8,
    fontSize: 14,
    color: FONT_BLACK,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
