import { Image, StyleSheet, Text, View } from 'react-native';
import { FONT_BLACK, PAGE_GROUND, radii, spacing, textStyles } from '@/components/tokens';
import type { ArchiveTag } from './types';

/** Names in wrapping rows, some with a picture. */
export const IconGrayTagList = ({ tagArray }: { tagArray: ArchiveTag[] }) => (
  <View style={styles.tags}>
    {tagArray.map((tag, index) => {
      const { name, icon } = typeof tag === 'string' ? { name: tag, icon: '' } : tag;
      return (
        <View key={index} style={styles.tag}>
          {!!icon && <Image accessible={false} source={{ uri: icon }} style={styles.icon} />}
          <Text style={styles.name}>{name}</Text>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: 6,
    paddingHorizontal: spacing.md,
    borderRadius: radii.button,
    backgroundColor: PAGE_GROUND,
  },
  icon: { width: 16, height: 16, borderRadius: 8 },
  name: { ...textStyles.secondary, color: FONT_BLACK },
});
