import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { ARROW_GREY, spacing, textStyles } from '@/components/tokens';
import { WhiteCard } from '@/components/WhiteCard';
import { navigator } from '@/navigation/navigator';
import { ExplainLink } from '../../../plans/ExplainLink';
import { DietPieChart } from './DietPieChart';
import type { Diet, DietPlateItem } from './types';

const openItem = ({ id }: DietPlateItem) =>
  navigator.push('v2/report/fitness/plan-detail/diet-item', { entryId: id });

const Share = ({ item }: { item: DietPlateItem }) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => openItem(item)}
    style={({ pressed }) => [styles.share, pressed && styles.pressed]}
  >
    <View style={[styles.dot, { backgroundColor: item.color }]} />
    <View style={styles.words}>
      <Text style={textStyles.body}>
        {item.ratio !== undefined && `${item.ratio}% `}
        {item.itemTitle}
      </Text>
      {!!item.itemDescription && <Text style={textStyles.note}>{item.itemDescription}</Text>}
    </View>
    <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
  </Pressable>
);

/** Stands in the place of a plate that can't be worked out. */
const UndetectedCard = ({ title, resultDescription }: Diet) => (
  <WhiteCard style={styles.centred}>
    <Text style={textStyles.cardTitle}>{title}</Text>
    <Text style={[textStyles.secondary, styles.note]}>{resultDescription}</Text>
  </WhiteCard>
);

/** What to eat, as shares of a plate. */
export const DietModule = ({ diet, onExplain }: { diet: Diet; onExplain: () => void }) => {
  const { items = [], calorie, resultDescription } = diet;
  return (
    <View style={styles.module}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={textStyles.headline}>
          如何饮食
        </Text>
        {!resultDescription && <ExplainLink text="如何得出膳食盘" onPress={onExplain} />}
      </View>
      {resultDescription ? (
        <UndetectedCard {...diet} />
      ) : (
        <WhiteCard>
          <View style={styles.centred}>
            <DietPieChart size={120} innerRadius={49} list={items} calorie={calorie} />
            <Text style={[textStyles.note, styles.note]}>避免总摄入低于 1200 Kcal 影响健康</Text>
          </View>
          {items.map((item) => (
            <Share key={item.id} item={item} />
          ))}
        </WhiteCard>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  module: { gap: spacing.md },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  centred: { alignItems: 'center', gap: spacing.md },
  note: { textAlign: 'center' },
  share: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 48 },
  pressed: { opacity: 0.5 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  words: { flex: 1 },
});
