import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, FONT_RED, LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { ellipsis } from '@/core/utils';

interface Props {
  hotList: { name: string }[];
  searchByHotWord: (name: string) => void;
  deleteAll: () => void;
}

/** What was looked for last. */
export const HotList = ({ hotList, searchByHotWord, deleteAll }: Props) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={textStyles.touchBarPb}>
    <View style={[styles.row, styles.head]}>
      <Text accessibilityRole="header" style={textStyles.cardTitle}>
        最近搜索
      </Text>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={deleteAll}>
        <Text style={styles.clear}>清除</Text>
      </Pressable>
    </View>
    {hotList.map(({ name }) => (
      <Pressable
        key={name}
        accessibilityRole="button"
        onPress={() => searchByHotWord(name)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text style={textStyles.body}>{ellipsis(name, 12)}</Text>
        <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
      </Pressable>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginHorizontal: spacing.lg,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  head: { marginTop: spacing.sm },
  clear: { ...textStyles.secondary, color: FONT_RED },
  pressed: { opacity: 0.4 },
});
