import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ACTION_BLUE, FONT_BLACK, FONT_LIGHT_BLACK, fonts } from '@/components/tokens';

export const SearchBox = (props: TextInputProps) => (
  <View style={styles.box}>
    <IconFont name="ic_20_search" size={20} color={FONT_LIGHT_BLACK} />
    <TextInput
      placeholder="搜索"
      accessibilityLabel="搜索国家或地区"
      placeholderTextColor={FONT_LIGHT_BLACK}
      selectionColor={ACTION_BLUE}
      underlineColorAndroid="transparent"
      autoCorrect={false}
      returnKeyType="search"
      clearButtonMode="while-editing"
      {...props}
      style={styles.input}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 36,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: '#f3f3f5',
  },
  input: {
    ...fonts.regular,
    flex: 1,
    minWidth: 0,
    height: 36,
    padding: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontSize: 15,
    color: FONT_BLACK,
  },
});
