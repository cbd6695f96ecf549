import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { MultiColorIcon } from '@/components/MultiColorIcon';
import { BROWNISH_GREY, LINE, PAGE_GROUND, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { FamilyCard } from '../topic/FamilyCard';
import type { ChosenFamily } from './chosenFamily';
import { RemoveButton } from './RemoveButton';

interface Props {
  familys: ChosenFamily[];
  deletePress: (family: ChosenFamily) => void;
}

/** The families that a new topic speaks of. */
export const RelatedFamilyCards = ({ familys, deletePress }: Props) =>
  familys.length > 0 && (
    <View style={styles.part}>
      <View style={styles.head}>
        <MultiColorIcon name="24_book" color={BROWNISH_GREY} />
        <Text style={textStyles.secondary}>关联{familys.length} 个家族</Text>
      </View>
      <ScrollView
        horizontal
        bounces={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {familys.map((family) => (
          <View key={family.id} style={styles.card}>
            <FamilyCard family={family} />
            {!family.disable && (
              <View style={styles.remove}>
                <RemoveButton name={family.title} onPress={() => deletePress(family)} />
              </View>
            )}
          </View>
        ))}
      </ScrollView>
    </View>
  );

const styles = StyleSheet.create({
  part: {
    gap: spacing.sm,
    paddingBottom: spacing.md,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.lg,
  },
  row: { gap: spacing.md, paddingTop: spacing.sm, paddingHorizontal: spacing.lg },
  card: { width: 240 },
  remove: {
    position: 'absolute',
    top: -8,
    right: -6,
    borderRadius: 10,
    backgroundColor: PAGE_GROUND,
  },
});
