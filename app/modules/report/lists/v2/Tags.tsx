import { StyleSheet, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { radii, spacing } from '@/components/tokens';
import { reportConstants } from '@/core/products/products';
import { screenMetrics } from '@/core/screenMetrics';

const { itemTag } = reportConstants;

/** The small chips behind an item's name; a tag without a chip is left out. */
export const Tags = ({ tags = [] }: { tags?: string[] }) =>
  tags.map((key) => {
    const tag = Object.hasOwn(itemTag, key) && itemTag[key];
    return (
      tag && (
        <View
          key={key}
          accessible
          accessibilityLabel={tag.tagName}
          style={[styles.chip, { backgroundColor: tag.tagColor }]}
        >
          <IconFont name={tag.iconName} size={12} color={tag.iconColor} />
        </View>
      )
    );
  });

const styles = StyleSheet.create({
  chip: {
    marginLeft: spacing.xs,
    padding: 3,
    borderRadius: radii.tag,
    borderWidth: screenMetrics.onePt,
    borderColor: 'rgba(0, 0, 0, 0.04)',
  },
});
