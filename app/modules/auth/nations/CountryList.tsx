import { FlatList, type ListRenderItem, Pressable, StyleSheet, Text } from 'react-native';
import { FONT_BLACK, FONT_LIGHT_BLACK, fonts, LINE, PAGE_GROUND } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import type { Nation } from './nations';

const rowHeight = 48;

interface Props {
  nationList: Nation[];
  selectCountry: (code: number) => void;
}

export const CountryList = ({ nationList, selectCountry }: Props) => {
  const renderItem: ListRenderItem<Nation> = ({ item: { name, code }, index }) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${name} +${code}`}
      onPress={() => selectCountry(code)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text numberOfLines={1} style={[styles.cell, styles.name, index > 0 && styles.divided]}>
        {name}
      </Text>
      <Text style={[styles.cell, styles.code, index > 0 && styles.divided]}>+{code}</Text>
    </Pressable>
  );
  return (
    <FlatList
      data={nationList}
      keyExtractor={({ ios2 }) => ios2}
      renderItem={renderItem}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      initialNumToRender={30}
      ListEmptyComponent={<Text style={styles.notice}>没有找到相关国家或地区</Text>}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  notice: {
    ...fonts.regular,
    paddingVertical: 48,
    fontSize: 14,
    color: FONT_LIGHT_BLACK,
    textAlign: 'center',
  },
  list: { paddingBottom: appConstants.touchBarHeight },
  row: { flexDirection: 'row', height: rowHeight, paddingLeft: 16 },
  pressed: { backgroundColor: PAGE_GROUND },
  cell: { height: rowHeight, fontSize: 16, lineHeight: rowHeight },
  divided: { borderTopWidth: screenMetrics.onePt, borderColor: LINE },
  name: { ...fonts.regular, flex: 1, color: FONT_BLACK },
  code: { ...fonts.regular, paddingHorizontal: 16, color: FONT_LIGHT_BLACK },
});
