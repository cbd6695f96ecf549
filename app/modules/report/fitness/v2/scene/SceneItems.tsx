import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { usePressOnce } from '@/components/forms/usePressOnce';
import { IconFont } from '@/components/IconFont';
import { upgradeTrack } from '@/components/productUpgrade';
import {
  ACTION_BLUE,
  ARROW_GREY,
  FONT_GRAY,
  PAGE_GROUND,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { hasLock } from '../../../locks';
import { singleProductPiwik } from '../../../reportActions';
import { alertComing, alertRetested } from '../alertMissing';
import { isWithoutResult, resultOf } from './itemResult';
import type { FitnessSceneItem } from './types';

const openItem = ({ id, title, toBeOnline, type, itemStatus }: FitnessSceneItem) => {
  if (toBeOnline) alertComing();
  else if (type === 1) alertRetested();
  else if (itemStatus === appConstants.productStatus.lock) {
    upgradeTrack(`${title}-点击解锁`, id, title);
    singleProductPiwik();
  } else navigator.push('v2/report/fitness/detail', { entryId: id, module: 'fitness' });
};

const ItemCard = ({ item }: { item: FitnessSceneItem }) => {
  const press = usePressOnce(() => openItem(item));
  const isGrey = isWithoutResult(item) || hasLock(item);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={press}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <Image accessible={false} source={{ uri: item.icon }} style={styles.icon} />
      <View style={styles.words}>
        <Text style={textStyles.body}>{item.title}</Text>
        <View style={styles.status}>
          {hasLock(item) && <IconFont name="ic_12_lock_mini" size={12} color={FONT_GRAY} />}
          <Text style={[styles.result, isGrey && styles.grey]}>{resultOf(item)}</Text>
        </View>
      </View>
      <IconFont name="ic_20_arrow" size={20} color={ARROW_GREY} />
    </Pressable>
  );
};

/** The items of a class, each with its result and the way to its page. */
export const SceneItems = ({ items }: { items: FitnessSceneItem[] }) => (
  <View style={styles.list}>
    {items.map((item) => (
      <ItemCard key={item.id} item={item} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: spacing.md },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: PAGE_GROUND,
  },
  pressed: { opacity: 0.6 },
  icon: { width: 32, height: 32 },
  words: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  result: { ...textStyles.secondary, flexShrink: 1, color: ACTION_BLUE },
  grey: { color: FONT_GRAY },
});
