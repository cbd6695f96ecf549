import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { getWaitingSctStatus } from '@/core/api/binding';
import { appConstants } from '@/core/constants';
import { getCurrentPersonId, getCurrentSctPersonSelector } from '@/core/state/selectors';
import { useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { IconFont } from '../IconFont';
import { ARROW_GREY, FONT_BLACK, FONT_GRAY, fonts, spacing } from '../tokens';
import { Drawing } from './Drawing';
import { HeavyLoad } from './HeavyLoad';
import { PageLoading } from './PageLoading';
import { pickStatuses, type SampleStatus, toRows } from './sampleStatuses';
import { serviceErrorOf } from './serviceErrors';

const StatusRow = ({ samples }: { samples: SampleStatus[] }) => {
  const [{ barcode, icon, suitIcon, suit }] = samples;
  const picture = (suit && suitIcon) || icon;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigator.push('sct/detail/sct-status', { barcode })}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        {picture && <Image source={{ uri: picture }} style={StyleSheet.absoluteFill} />}
      </View>
      <View style={styles.samples}>
        {samples.map(({ barcode, productName, currentStatus }) => (
          <View key={barcode} style={styles.sample}>
            <Text style={styles.product}>{productName}</Text>
            <Text style={styles.status}>{currentStatus?.statusDescription}</Text>
          </View>
        ))}
      </View>
      <IconFont name="ic_20_arrow_small" size={20} color={ARROW_GREY} />
    </Pressable>
  );
};

interface Props {
  currentPage?: string;
  hasPaddingTop?: boolean;
}

type Answer = { list: SampleStatus[] } | { errorCode: unknown };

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
      ({ data }) => receive({ list: data?.list ?? [] }),
      (error) => receive({ errorCode: error?.errorCode }),
    );
    return () => {
      isCurrent = false;
    };
  }, [personId, attempt]);

  if (!answer) return <PageLoading />;
  if (!('list' in answer)) {
    return (
      <HeavyLoad
        type={serviceErrorOf(answer.errorCode) ?? 'resourceError'}
        onPress={() => setAttempt((count) => count + 1)}
        hasPaddingTop={hasPaddingTop}
      />
    );
  }
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, hasPaddingTop && styles.belowBar]}
    >
      <Drawing name="ReportPending" />
      {toRows(pickStatuses(answer.list, detections, currentPage)).map((samples) => (
        <StatusRow key={samples[0].barcode} samples={samples} />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: '#fff' },
  content: {
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.lg,
    paddingHorizontal: spacing.lg,
  },
  belowBar: { paddingTop: appConstants.secondaryHeaderHeight + spacing.lg },
  row: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: 12,
    backgroundColor: '#f7f8fa',
  },
  pressed: { opacity: 0.7 },
  icon: { width: 44, height: 44, borderRadius: 10, overflow: 'hidden' },
  samples: { flex: 1, gap: spacing.md },
  sample: { gap: 2 },
  product: { ...fonts.medium, fontSize: 16, lineHeight: 22, color: FONT_BLACK },
  status: { ...fonts.regular, fontSize: 14, lineHeight: 20, color: FONT_GRAY },
});
