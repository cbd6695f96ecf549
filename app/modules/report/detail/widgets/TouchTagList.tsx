import { Pressable, StyleSheet, Text, View } from 'react-native';
import { fonts, LIGHT_BLUE, PURE_WHITE, spacing } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props<Tag> {
  labelArray: Tag[];
  nextPage: (tag: Tag) => void;
  /** Of border and text. */
  color?: string;
  isClick?: boolean;
}

/** Names in a wrapping row, each of which leads somewhere. */
export const TouchTagList = <Tag extends { name: string }>({
  labelArray,
  nextPage,
  color = LIGHT_BLUE,
  isClick = true,
}: Props<Tag>) => (
  <View style={styles.row}>
    {labelArray.map((tag, index) => (
      <Pressable
        key={index}
        accessibilityRole={isClick ? 'button' : undefined}
        disabled={!isClick}
        hitSlop={6}
        onPress={() => nextPage(tag)}
        style={({ pressed }) => [styles.tag, { borderColor: color }, pressed && styles.pressed]}
      >
        <Text style={[styles.name, { color }]}>{tag.name}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md },
  tag: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing.md,
    borderWidth: screenMetrics.onePt,
    borderRadius: 16,
    backgroundColor: PURE_WHITE,
  },
  pressed: { opacity: 0.5 },
  name: { ...fonts.semibold, fontSize: 14, lineHeight: 20 },
});
