import { StyleSheet, Text, View } from 'react-native';
import { BLACK, fonts, LINE, PALE_GREY, radii, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { Additions, KnowledgeCards, type KnowledgeProps } from '../detail/science/KnowledgeCards';
import { HalfHelix } from './HalfHelix';

export interface LocusCard {
  gene: string;
  locus: string;
  /** The two alleles. */
  type?: string[];
  mutationGeneType?: string;
  result: '偏高' | '正常';
  resultColor: string;
  addition?: { name: string; value: string }[];
}

const Allele = ({
  name,
  isRisk,
  isRight,
}: {
  name?: string;
  isRisk: boolean;
  isRight?: boolean;
}) => {
  const side = isRight ? styles.right : styles.left;
  return (
    <View style={styles.allele}>
      <Text style={[styles.alleleName, side]}>{name}</Text>
      <Text style={[styles.alleleKind, side]}>
        {name && (isRisk ? '风险基因型' : '正常基因型')}
      </Text>
      <Text style={[textStyles.note, side]}>来自你的父亲{'\n'}或者母亲</Text>
    </View>
  );
};

const Card = ({
  gene,
  locus,
  type = [],
  mutationGeneType,
  result,
  resultColor,
  addition,
}: LocusCard) => {
  const [isFirstRisk, isSecondRisk] = [0, 1].map(
    (index) => !!mutationGeneType && mutationGeneType === type[index],
  );
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text style={styles.gene}>
          基因：<Text style={fonts.semibold}>{gene}</Text>
        </Text>
        <Text style={textStyles.note}>位点{locus}</Text>
      </View>
      <View style={styles.alleles}>
        <Allele name={type[0]} isRisk={isFirstRisk} />
        <View style={styles.helix}>
          <HalfHelix isRisk={isFirstRisk} />
          <HalfHelix isRisk={isSecondRisk} isMirrored />
        </View>
        <Allele name={type[1]} isRisk={isSecondRisk} isRight />
      </View>
      <View style={styles.verdict}>
        <View style={styles.result}>
          <View style={[styles.dot, { backgroundColor: resultColor }]} />
          <Text style={styles.resultText}>风险{result}</Text>
        </View>
        {(isFirstRisk || isSecondRisk) && result === '正常' && (
          <Text style={styles.remark}>*该位点携带一个风险基因时，不造成风险</Text>
        )}
      </View>
      <Additions addition={addition} />
    </View>
  );
};

/** The places in the genome behind a risk, each with what came from father and mother. */
export const NewGeneKnowledgeList = (knowledge: KnowledgeProps<LocusCard>) => (
  <KnowledgeCards {...knowledge} renderCard={(card) => <Card {...card} />} />
);

const styles = StyleSheet.create({
  card: {
    borderWidth: screenMetrics.onePt,
    borderColor: LINE,
    borderRadius: radii.button,
    overflow: 'hidden',
  },
  header: {
    gap: 2,
    paddingHorizontal: spacing.md,
    paddingVertical: 10,
    backgroundColor: PALE_GREY,
  },
  gene: { ...textStyles.secondary, color: BLACK },
  alleles: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.lg,
  },
  allele: { flex: 1 },
  left: { textAlign: 'right' },
  right: { textAlign: 'left' },
  alleleName: textStyles.headline,
  alleleKind: { ...textStyles.secondary, color: BLACK },
  helix: { flexDirection: 'row' },
  verdict: { paddingBottom: spacing.lg },
  result: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  dot: { width: 10, height: 10, borderRadius: 5 },
  resultText: textStyles.cardTitle,
  remark: { ...textStyles.note, paddingHorizontal: spacing.md, textAlign: 'center' },
});
