import { StyleSheet, Text, View } from 'react-native';
import { BROWNISH_GREY, PALE_GREY, radii, spacing, textStyles, WHITE } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

export const GrayTagList = ({ tagArray }: { tagArray: string[] }) => (
  <View style={styles.tags}>
    {tagArray.map((tag, index) => (
      <Text key={index} style={styles.tag}>
        {tag}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  tag: {
    ...textStyles.note,
    paddingHorizontal: spacing.sm,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: radii.tag,
    borderWidth: screenMetrics.onePt,
    borderColor: WHITE,
    color: BROWNISH_GREY,
    backgroundColor: PALE_GREY,
  },
});
