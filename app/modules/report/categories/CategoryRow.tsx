import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ImageScaled } from '@/components/ImageScaled';
import { Item } from '@/components/Item';
import { ACTION_BLUE, fonts, PURE_WHITE, radii, spacing, textStyles } from '@/components/tokens';
import { reportConstants } from '@/core/products/products';
import type { RowProps } from '../lists/GroupedList';
import { ItemTitle } from '../lists/ItemTitle';
import { Tags } from '../lists/v2/Tags';
import { UnpurchasedDescription } from '../lists/v2/UnpurchasedDescription';
import { AdvancedDetectionsEntry } from './AdvancedDetectionsEntry';
import { Mark } from './Mark';
import type { CategoryReportItem } from './types';

const { lockIcon, attention, recommendLock } = reportConstants.tagConfig;

const Content = ({ item }: { item: CategoryReportItem }) => {
  const { itemName = '', resultInfo, resultColor, tags = [], extras } = item;
  const hasLock = tags.includes(lockIcon) && !tags.includes(recommendLock);
  const icon = item.upgradeAfterItemRemindIcon || item.upgradeBeforeItemRemindIcon;
  return (
    <ItemTitle name={itemName} marks={<Tags tags={tags} />}>
      <View style={styles.line}>
        {hasLock ? (
          <UnpurchasedDescription description={item.itemStatusDesc} descColor={resultColor} />
        ) : (
          !!resultInfo?.result && (
            <Text style={[styles.result, !!resultColor && { color: resultColor }]}>
              {resultInfo.result}
            </Text>
          )
        )}
        {tags.includes(attention) && <Mark />}
      </View>
      {!!extras?.parentRiskPrediction && (
        <View style={styles.line}>
          <Mark title={extras.parentRiskPrediction} color="#c25700" backColor="#fff3e6" />
        </View>
      )}
      {!!icon && <ImageScaled uri={icon} width={106} />}
    </ItemTitle>
  );
};

export const CategoryRow = memo(({ item, isLast, onPress }: RowProps<CategoryReportItem>) => {
  const { tags = [], extras } = item;
  const isRecommended = tags.includes(lockIcon) && tags.includes(recommendLock);
  return (
    <Item
      leftComponent={
        extras?.entryConfig ? (
          <AdvancedDetectionsEntry {...extras.entryConfig} />
        ) : (
          <Content item={item} />
        )
      }
      rightComponent={isRecommended && <Text style={styles.pill}>推荐解锁</Text>}
      handlePress={() => onPress(item)}
      paddingVertical={14}
      hasBottomBorder={!isLast}
      style={styles.row}
    />
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 72 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  result: { ...textStyles.secondary, flexShrink: 1, color: ACTION_BLUE },
  pill: {
    ...fonts.regular,
    paddingHorizontal: spacing.sm,
    overflow: 'hidden',
    borderRadius: radii.button,
    fontSize: 11,
    lineHeight: 18,
    color: PURE_WHITE,
    backgroundColor: ACTION_BLUE,
  },
});
