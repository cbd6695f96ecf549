import { Image, StyleSheet, Text, View } from 'react-native';
import { FONT_BLACK, fonts, spacing, textStyles } from '@/components/tokens';
import { WhiteCard } from '@/components/WhiteCard';
import { levelColor } from './levels';
import type { FitnessClassItem } from './types';

/** Least heights, which put the words beside the places that the picture marks. */
const heights = [150, 97, 44];

/** Where sport is likely to hurt. The picture has room for three places, no more and no fewer. */
export const SportDamage = ({ items }: { items: FitnessClassItem[] }) => {
  if (items.length !== heights.length) return null;
  return (
    <WhiteCard style={styles.card}>
      <Image
        accessible={false}
        source={require('../assets/img-yundongsunshang.webp')}
        style={styles.body}
      />
      <View style={styles.labels}>
        {items.map(({ id, name, value }, index) => (
          <View key={id} style={{ minHeight: heights[index], paddingBottom: spacing.sm }}>
            <Text allowFontScaling={false} style={textStyles.secondary}>
              {name}
            </Text>
            <Text
              allowFontScaling={false}
              style={[styles.result, { color: levelColor(value?.resultScore) ?? FONT_BLACK }]}
            >
              {value?.result}
            </Text>
          </View>
        ))}
      </View>
    </WhiteCard>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing.sm,
    marginHorizontal: spacing.lg,
  },
  body: { width: 180, height: 361.7 },
  labels: { flexShrink: 1, paddingTop: 44 },
  result: { ...fonts.semibold, fontSize: 16, lineHeight: 24 },
});
