import { FlatList, ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { CORAL, fonts, PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { noItems } from '../lists/GroupedList';
import { NameIcon } from '../lists/NameIcon';
import { chooseListImage } from './classes';
import type { FitnessClass } from './types';

const gotoDetail = (entryId: string, entryName?: string) => {
  if (typeof entryId !== 'string') throw new Error('entryId应该是字符串');
  navigator.push('report/fitness/classify/list', { entryId, entryName });
};

const Row = ({ id, chineseName, name, total, rareGeneStar }: FitnessClass) => (
  <Pressable
    accessibilityRole="button"
    onPress={() => gotoDetail(id, chineseName)}
    style={({ pressed }) => pressed && styles.pressed}
  >
    <ImageBackground source={chooseListImage(id)} imageStyle={styles.image} style={styles.picture}>
      <View style={styles.veil}>
        <View style={styles.line}>
          <Text style={styles.chineseName}>{chineseName}</Text>
          <NameIcon rareGeneStar={rareGeneStar} size={16} />
        </View>
        {!!name && <Text style={styles.name}>{name}</Text>}
        {total !== undefined && <Text style={styles.total}>{`共${total}项`}</Text>}
      </View>
    </ImageBackground>
  </Pressable>
);

/** A picture for each class, which opens its items. */
export const ClassifyList = ({ dataSource = [] }: { dataSource?: FitnessClass[] }) => (
  <FlatList
    data={dataSource}
    keyExtractor={({ id }) => id}
    renderItem={({ item }) => <Row {...item} />}
    ListEmptyComponent={noItems}
    contentContainerStyle={styles.list}
  />
);

const styles = StyleSheet.create({
  // Otherwise a picture of the app's own keeps its size.
  image: { width: '100%', height: '100%' },
  list: { gap: 2, paddingBottom: appConstants.touchBarHeight },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', aspectRatio: 426 / 170, backgroundColor: CORAL },
  veil: {
    flex: 1,
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: spacing.xl,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  chineseName: { ...fonts.semibold, fontSize: 24, lineHeight: 32, color: PURE_WHITE },
  name: { ...textStyles.view_enHeader, fontSize: 16, lineHeight: 22 },
  total: { ...textStyles.secondary, color: PURE_WHITE },
});
