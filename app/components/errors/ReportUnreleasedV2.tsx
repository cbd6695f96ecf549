import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { getWaitingSctStatus } from '@/core/api/binding';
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
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt asks again
  useEffect(() => {
    let isCurrent = true;
    const receive = (newest: Answer) => {
      if (isCurrent) setAnswer(newest);
    };
    setAnswer(undefined);
    getWaitingSctStatus(personId).then(
      ({ data }) => receive({ of: personId, list: data?.list ?? [] }),
      (error) => receive({ of: personId, errorCode: error?.errorCode }),
    );
    return () => {
      isCurrent = false;
    };
  }, [personId, attempt]);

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
      <Text style={styles.message}>检测报告尚未生成</Text>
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
  message: {
    ...textStyles.body,
    marginBottom: spacing.sm,
    textAlign: 'center',
  },
});
