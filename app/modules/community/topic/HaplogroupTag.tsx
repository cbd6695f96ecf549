import { Pressable, StyleSheet, Text } from 'react-native';
import { MultiColorIcon } from '@/components/MultiColorIcon';
import {
  BORDER_LINE,
  FONT_LIGHT_BLACK,
  ICON_GREY,
  PAGE_GROUND,
  PURE_WHITE,
  spacing,
  textStyles,
} from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import type { RelatedHaplogroup } from '../api/topics';

interface Props {
  item: RelatedHaplogroup;
  handlePress?: (item: RelatedHaplogroup) => void;
}

/** A haplogroup that a topic speaks of. */
export const HaplogroupTag = ({ item, handlePress }: Props) => (
  <Pressable
    accessibilityRole={item.hasDetail ? 'button' : undefined}
    disabled={!item.hasDetail || !handlePress}
    hitSlop={4}
    onPress={() => handlePress?.(item)}
    style={[styles.tag, !item.hasDetail && styles.plain]}
  >
    <Text numberOfLines={1} style={[styles.text, !item.hasDetail && styles.plainText]}>
      {item.id}
    </Text>
    {item.hasDetail && <MultiColorIcon name="20_arrow_mini" size={16} />}
  </Pressable>
);

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: spacing.md,
    borderWidth: screenMetrics.onePt,
    borderColor: BORDER_LINE,
    borderRadius: 16,
    backgroundColor: PURE_WHITE,
  },
  plain: { backgroundColor: PAGE_GROUND },
  text: { ...textStyles.secondary, flexShrink: 1, color: ICON_GREY },
  plainText: { color: FONT_LIGHT_BLACK },
});
