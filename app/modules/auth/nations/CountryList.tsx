import { FlatList, type ListRenderItem, Pressable, StyleSheet, Text, View } from 'react-native';
import {
  FONT_LIGHT_BLACK,
  fonts,
  LINE,
  PAGE_GROUND,
  spacing,
  textStyles,
} from '@/components/tokens';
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
      <View style={[styles.content, index > 0 && styles.divided]}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.code}>+{code}</Text>
      </View>
    </Pressable>
  );
  return (
    <FlatList
      data={nationList}
      keyExtractor={({ ios2 }) => ios2}
      renderItem={renderItem}
      getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
      initialNumToRender={20}
      windowSize={5}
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
  row: { height: rowHeight, paddingLeft: spacing.lg },
  pressed: { backgroundColor: PAGE_GROUND },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    paddingRight: spacing.lg,
  },
  divided: { borderTopWidth: screenMetrics.onePt, borderColor: LINE },
  name: { ...textStyles.body, flex: 1 },
  code: { ...textStyles.body, color: FONT_LIGHT_BLACK },
});
