import { StyleSheet, Text, View } from 'react-native';
import { LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { formatDate } from '@/core/utils';
import type { ItemUpdate } from '../types';
import { DetailsWrapper } from '../widgets/DetailsWrapper';
import { FoldedList } from '../widgets/FoldedList';

/** What has changed in an item since its first version. */
export const UpDateLog = ({ updateLogs = [] }: { updateLogs?: ItemUpdate[] }) => {
  if (!updateLogs.length) return null;
  return (
    <DetailsWrapper icon="ic_24_log" title="更新日志">
      <FoldedList
        list={updateLogs}
        maxShowNumber={3}
        names={['查看所有更新', '收起所有更新']}
        renderItem={({ updateTime, content }, index) => (
          <View key={index} style={[styles.log, index < updateLogs.length - 1 && styles.divided]}>
            <Text style={styles.date}>{formatDate(updateTime, 'yyyy-MM-dd')}</Text>
            <Text style={textStyles.secondary}>{content}</Text>
          </View>
        )}
      />
    </DetailsWrapper>
  );
};

const styles = StyleSheet.create({
  log: { gap: spacing.xs },
  divided: {
    paddingBottom: spacing.lg,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  date: { ...textStyles.list_title, lineHeight: 20 },
});
