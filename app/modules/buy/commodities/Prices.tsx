import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { FONT_RED, fonts, spacing, textStyles } from '@/components/tokens';
import { price } from '@/core/utils';

/** An amount as the service tells it. What can't be read as one is no price, and never 0. */
export const toYuan = (amount: unknown) => {
  try {
    return `¥${price.toString(amount as number)}`;
  } catch {
    return undefined;
  }
};

interface Props {
  actualPrice: unknown;
  originalPrice?: unknown;
  /** Stands behind the original price: "/件". */
  unit?: string;
  size?: number;
  color?: string;
  originalColor?: string;
  style?: StyleProp<TextStyle>;
}

/** What something costs, and struck through what it costs otherwise. */
export const Prices = ({
  actualPrice,
  originalPrice,
  unit = '',
  size = 18,
  color = FONT_RED,
  originalColor,
  style,
}: Props) => {
  const actual = toYuan(actualPrice);
  const original = toYuan(originalPrice);
  if (!actual) return null;
  return (
    <View style={[styles.row, style]}>
      <Text
        numberOfLines={1}
        style={[styles.actual, { fontSize: size, lineHeight: size * 1.4, color }]}
      >
        {actual}
      </Text>
      {original && original !== actual && (
        <Text
          numberOfLines={1}
          accessibilityLabel={`原价 ${original}`}
          style={[styles.original, originalColor && { color: originalColor }]}
        >
          {original + unit}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: spacing.sm },
  actual: fonts.semibold,
  original: { ...textStyles.note, textDecorationLine: 'line-through' },
});
