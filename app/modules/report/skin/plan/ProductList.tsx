import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Later } from '@/components/Later';
import {
  FONT_LIGHT_BLACK,
  fonts,
  LINE,
  PAGE_GROUND,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { GrayTagList } from '../../lists/GrayTagList';
import type { SkinCareProduct, SkinCareStep } from './types';

interface RowProps {
  product: SkinCareProduct;
  hasBorder: boolean;
}

const Row = ({ product, hasBorder }: RowProps) => {
  const { image, productName, ingredients, tags } = product;
  return (
    <View style={styles.row}>
      <Image
        accessible={false}
        source={image ? { uri: image } : require('../../assets/img-skincare-default.webp')}
        style={styles.picture}
      />
      <View style={[styles.words, hasBorder && styles.border]}>
        <Text style={styles.name}>{productName}</Text>
        {!!ingredients && <Text style={textStyles.note}>基因推荐成分：{ingredients}</Text>}
        {!!tags?.length && <GrayTagList tagArray={tags} />}
      </View>
    </View>
  );
};

interface Props {
  product: SkinCareStep;
  hasLastRowBorder: boolean;
}

/** How many products fill a screen. */
const FIRST = 6;

/** The products of one kind, below what that kind is for. */
export const ProductList = memo(({ product, hasLastRowBorder }: Props) => {
  const { description, required, items = [] } = product;
  const rows = items.map((item, index) => (
    <Row key={item.id} product={item} hasBorder={hasLastRowBorder || index < items.length - 1} />
  ));
  return (
    <View>
      <Text style={styles.description}>
        {required && <Text style={fonts.semibold}>{'必选步骤  | '}</Text>}
        {description}
      </Text>
      {rows.slice(0, FIRST)}
      <Later>{rows.slice(FIRST)}</Later>
    </View>
  );
});

const styles = StyleSheet.create({
  description: { ...textStyles.secondary, paddingVertical: spacing.sm, color: FONT_LIGHT_BLACK },
  row: { flexDirection: 'row', gap: spacing.md, paddingTop: spacing.lg },
  picture: { width: 90, height: 90, borderRadius: radii.button, backgroundColor: PAGE_GROUND },
  words: { flex: 1, gap: spacing.xs, minHeight: 90 + spacing.lg, paddingBottom: spacing.lg },
  border: { borderBottomWidth: screenMetrics.onePt, borderBottomColor: LINE },
  name: { ...textStyles.body, ...fonts.semibold },
});
