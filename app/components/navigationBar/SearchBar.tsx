import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '../IconFont';
import { BORDER_COLOR, FONT_LIGHT_BLACK, fonts } from '../tokens';
import { openSearch, type SearchModule } from './searchRoutes';

export interface SearchBarProps {
  inputText?: string;
  searchModule?: SearchModule;
  /** Replaces the way to the search screen. */
  handlePress?: () => void;
}

/** Looks like a field and opens the search screen, where one types. */
export const SearchBar = memo(
  ({ inputText = '搜索', searchModule = 'report', handlePress }: SearchBarProps) => (
    <View style={styles.room}>
      <Pressable
        accessibilityRole="search"
        accessibilityLabel={inputText}
        onPress={() => (handlePress ? handlePress() : openSearch(searchModule))}
        style={styles.field}
      >
        <IconFont name="ic_20_search" size={20} color={FONT_LIGHT_BLACK} style={styles.icon} />
        <Text allowFontScaling={false} numberOfLines={1} style={styles.text}>
          {inputText}
        </Text>
      </Pressable>
    </View>
  ),
);

const styles = StyleSheet.create({
  room: { flex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    borderRadius: 100,
    borderWidth: 1,
    borderColor: BORDER_COLOR,
  },
  icon: { marginLeft: 7, marginRight: 6 },
  text: { ...fonts.regular, flex: 1, fontSize: 14, color: FONT_LIGHT_BLACK },
});
