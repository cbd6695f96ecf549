import { StyleSheet, Text, View } from 'react-native';
import { LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { navigator } from '@/navigation/navigator';
import type { PhenomeDiscovery } from '../api/discoveries';
import { InsightCardWrapper } from './InsightCardWrapper';

/** What has been found with the help of a questionnaire. */
export const InsightList = ({ list }: { list: PhenomeDiscovery[] }) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={textStyles.cardTitle}>
      小发现
    </Text>
    {list.map(({ id, backgroundImg, description, likeCount }) => (
      <InsightCardWrapper
        key={id}
        image={backgroundImg}
        description={description}
        likeCount={likeCount}
        handlePress={() => navigator.push('research/insight/detailpage', { discoverId: id })}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  block: {
    gap: 18,
    paddingVertical: spacing.xl,
    borderTopWidth: screenMetrics.onePt,
    borderTopColor: LINE,
  },
});
