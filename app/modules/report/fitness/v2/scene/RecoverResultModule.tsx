import { StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, fonts, spacing, textStyles } from '@/components/tokens';
import { GreyCard } from './GreyCard';
import type { RecoveryModule } from './types';

interface Props {
  recoveryResultModule: RecoveryModule;
}

/** A row of grades with the person's own marked. */
export const RecoverResultModule = ({
  recoveryResultModule: { resultList = [], resultSuggest },
}: Props) => (
  <GreyCard style={styles.card}>
    {resultList.length > 0 && (
      <View style={styles.grades}>
        {resultList.map(({ shortResult, own }, index) => (
          <View key={index} style={styles.grade}>
            <View style={[styles.mark, !own && styles.invisible]} />
            <View
              style={[
                styles.segment,
                index === 0 && styles.first,
                index > 0 && index === resultList.length - 1 && styles.last,
                own && styles.ownSegment,
              ]}
            />
            <Text style={[styles.name, own && styles.ownName]}>{shortResult}</Text>
          </View>
        ))}
      </View>
    )}
    {!!resultSuggest && <Text style={textStyles.secondary}>{resultSuggest}</Text>}
  </GreyCard>
);

const styles = StyleSheet.create({
  card: { gap: spacing.lg, paddingVertical: spacing.lg, paddingHorizontal: 20 },
  grades: { flexDirection: 'row', gap: 2 },
  grade: { flex: 1, alignItems: 'center' },
  mark: {
    marginBottom: 5,
    borderTopWidth: 8,
    borderRightWidth: 5,
    borderLeftWidth: 5,
    borderTopColor: ACTION_BLUE,
    borderRightColor: 'transparent',
    borderLeftColor: 'transparent',
  },
  invisible: { opacity: 0 },
  segment: { alignSelf: 'stretch', height: 6, backgroundColor: '#dbdbdf' },
  first: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  ownSegment: { backgroundColor: ACTION_BLUE },
  name: { ...textStyles.secondary, marginTop: spacing.sm, textAlign: 'center' },
  ownName: { ...fonts.semibold, color: ACTION_BLUE },
});
