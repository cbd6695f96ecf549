import { StyleSheet, Text, View } from 'react-native';
import { CORAL, fonts, PURE_WHITE, radii, spacing, textStyles } from '@/components/tokens';
import { WhiteCard } from '@/components/WhiteCard';
import { screenMetrics } from '@/core/screenMetrics';
import { Suggests } from './Suggests';
import type { SportAdvice } from './types';

interface Props {
  headerTitle: string;
  /** The share of power in percent; the rest is endurance. */
  powerRatio?: number;
  advise: SportAdvice[];
}

const BAR_WIDTH = 240;

const Share = ({ percent }: { percent: number }) => (
  <Text allowFontScaling={false} style={styles.share}>
    {percent}
    <Text style={styles.percent}>%</Text>
  </Text>
);

const Shares = ({ powerRatio }: { powerRatio: number }) => {
  const power = Math.round(powerRatio);
  return (
    <>
      <View style={styles.bar}>
        <View style={[styles.power, { width: (BAR_WIDTH * powerRatio) / 100 }]} />
        <View style={styles.shares}>
          <Share percent={power} />
          <Share percent={100 - power} />
        </View>
      </View>
      <View style={styles.names}>
        <Text style={textStyles.secondary}>力量运动</Text>
        <Text style={textStyles.secondary}>耐力运动</Text>
      </View>
    </>
  );
};

/** Whether power or endurance suits the person better. */
export const Power = ({ headerTitle, powerRatio, advise }: Props) => (
  <WhiteCard style={styles.card}>
    <View style={styles.box}>
      <Text style={styles.title}>{headerTitle}</Text>
      {powerRatio !== undefined && <Shares powerRatio={powerRatio} />}
    </View>
    <Suggests advise={advise} />
  </WhiteCard>
);

const styles = StyleSheet.create({
  card: { gap: spacing.lg, marginHorizontal: spacing.lg },
  box: {
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.lg,
    borderWidth: screenMetrics.onePt,
    borderColor: CORAL,
    borderRadius: radii.tag,
  },
  title: { ...textStyles.headline, maxWidth: BAR_WIDTH, textAlign: 'center' },
  bar: {
    width: BAR_WIDTH,
    height: 24,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: '#ffae19',
  },
  power: { height: 24, backgroundColor: CORAL },
  shares: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  share: { ...fonts.semibold, fontSize: 14, lineHeight: 20, color: PURE_WHITE },
  percent: { fontSize: 10 },
  names: { width: BAR_WIDTH, flexDirection: 'row', justifyContent: 'space-between' },
});
