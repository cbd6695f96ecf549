import { StyleSheet, Text, View } from 'react-native';
import {
  ACTION_BLUE,
  FONT_GRAY,
  fonts,
  PAGE_GROUND,
  PURE_WHITE,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import type { PrototypeBin } from '../api/laboratory';
import { ResearchHtml } from '../ResearchHtml';
import { getDistributionColors } from './chartLayout';
import { LabCard } from './LabCard';

interface CellProps {
  index: number;
  userIndex?: number;
  percentList: number[];
  colorList: string[];
}

const LabItemDistributionChartCell = ({ index, userIndex, percentList, colorList }: CellProps) => {
  const isOwn = index === userIndex;
  return (
    <View style={styles.row}>
      <Text allowFontScaling={false} style={[styles.number, isOwn && styles.ownNumber]}>
        {index + 1}
      </Text>
      <View style={[styles.bar, !isOwn && styles.others]}>
        {percentList.map((percent, at) => (
          <View key={at} style={{ width: `${percent}%`, backgroundColor: colorList[at] }} />
        ))}
      </View>
    </View>
  );
};

interface Props {
  resultList: PrototypeBin[];
  /** The person's place in the list. */
  userIndex?: number;
  distributionTitle?: string;
}

/** What people have answered, for each group of the prediction. */
export const LabItemDistributionChart = ({ resultList, userIndex, distributionTitle }: Props) => {
  const titles = resultList[0]?.distributions ?? [];
  if (!titles.length) return null;
  const colors = getDistributionColors(titles.length);
  const explanation = resultList[userIndex ?? -1]?.distributionExplain;
  return (
    <LabCard title={distributionTitle}>
      <View style={styles.legend}>
        <Text style={textStyles.note}>分组</Text>
        <View style={styles.entries}>
          {titles.map(({ distributionDescription }, index) => (
            <View key={index} style={styles.entry}>
              <View style={[styles.mark, { backgroundColor: colors[index] }]} />
              <Text style={textStyles.note}>{distributionDescription}</Text>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.rows}>
        {resultList.map(({ distributions = [] }, index) => (
          <LabItemDistributionChartCell
            key={index}
            index={index}
            userIndex={userIndex}
            percentList={distributions.map(({ ratio = 0 }) => ratio)}
            colorList={colors}
          />
        ))}
      </View>
      {!!explanation && (
        <View style={styles.explanation}>
          <ResearchHtml html={explanation} />
        </View>
      )}
    </LabCard>
  );
};

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', gap: spacing.md },
  entries: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.lg },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  mark: { width: 10, height: 10, borderRadius: 2 },
  // The numbers stand a little further out than the texts.
  rows: { gap: spacing.sm, marginLeft: -5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  number: {
    ...fonts.regular,
    width: 20,
    height: 20,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 20,
    color: FONT_GRAY,
    textAlign: 'center',
  },
  ownNumber: { color: PURE_WHITE, backgroundColor: ACTION_BLUE },
  bar: { flex: 1, flexDirection: 'row', height: 8, borderRadius: 4, overflow: 'hidden' },
  others: { opacity: 0.3 },
  explanation: {
    padding: spacing.md,
    borderRadius: radii.button,
    backgroundColor: PAGE_GROUND,
  },
});
