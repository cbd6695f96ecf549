import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { getWaitingSctStatus } from '@/core/api/samples';
import { appConstants } from '@/core/constants';
import { getCurrentPersonId, getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { PURE_WHITE, spacing, textStyles } from '../tokens';
import { Drawing } from './Drawing';
import { HeavyLoad } from './HeavyLoad';
import { PageLoading } from './PageLoading';
import { baseItem, mixinItem } from './sampleRows';
import { pickStatuses, type SampleStatus } from './sampleStatuses';
import { serviceErrorOf } from './serviceErrors';

interface Props {
  currentPage?: string;
  hasPaddingTop?: boolean;
}

type Answer = { of: string } & ({ list: SampleStatus[] } | { errorCode: unknown });

/** There is no report yet: shows how far the person's samples have come. */
export const ReportUnreleasedV2 = ({ currentPage, hasPaddingTop = true }: Props) => {
  const personId = useAppSelector(getCurrentPersonId);
  const { detections } = useAppSelector(getCurrentSctPersonSelector);
  const [answer, setAnswer] = useState<Answer>();
  const screen = useContext(NavigationContext);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt asks again
  useEffect(() => {
    let isCurrent = true;
    const receive = (newest: Answer) => {
      if (isCurrent) setAnswer(newest);
    };
    const ask = async (): Promise<Answer> => {
      const { data } = await getWaitingSctStatus(personId);
      return { of: personId, list: data?.list ?? [] };
    };
    setAnswer(undefined);
    ask().then(receive, (error) => receive({ of: personId, errorCode: error?.errorCode }));
    // A sample may have come further meanwhile.
    const stopFollowing = screen?.addListener('focus', () => {
      ask().then(receive, () => {});
    });
    return () => {
      isCurrent = false;
      stopFollowing?.();
    };
  }, [personId, attempt, screen]);

  if (answer?.of !== personId) return <PageLoading />;
  if (!('list' in answer)) {
    return (
      <HeavyLoad
        type={serviceErrorOf(answer.errorCode) ?? 'resourceError'}
        onPress={() => setAttempt((count) => count + 1)}
        hasPaddingTop={hasPaddingTop}
      />
    );
  }
  const statuses = pickStatuses(answer.list, detections, currentPage);
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, hasPaddingTop && styles.belowBar]}
    >
      <Drawing name="ReportPending" />
      <View style={styles.texts}>
        <Text style={styles.message}>检测报告尚未生成</Text>
        {statuses.length > 0 && <Text style={styles.hint}>点按样本，查看进度和下一步</Text>}
      </View>
      {statuses.filter(({ suit }) => !suit).map(baseItem)}
      {mixinItem(statuses.filter(({ suit }) => suit))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: PURE_WHITE },
  content: {
    alignItems: 'center',
    gap: spacing.md,
    paddingTop: 80,
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  belowBar: { paddingTop: appConstants.secondaryHeaderHeight + 80 },
  texts: { alignItems: 'center', gap: spacing.xs, marginBottom: spacing.sm },
  message: { ...textStyles.body, textAlign: 'center' },
  hint: { ...textStyles.secondary, textAlign: 'center' },
});
