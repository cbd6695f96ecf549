import { StyleSheet, Text, View } from 'react-native';
import { toastService } from '@/core/overlays/toastService';
import { EmptyContent } from '../errors/EmptyContent';
import { Item } from '../Item';
import { RowGroup } from '../RowGroup';
import { SectionHeading } from '../SectionHeading';
import { PAGE_GROUND, resultColors, spacing, textStyles, tint } from '../tokens';
import { WhiteCard } from '../WhiteCard';

const press = () => toastService.show({ type: 'success', message: '已点击' });

export const Cards = () => (
  <View style={styles.page}>
    <View>
      <SectionHeading title="健康报告" onPressAll={press} />
      <View style={styles.cards}>
        <WhiteCard title="2 型糖尿病" onPress={press}>
          <Text style={styles.result}>风险略高于平均</Text>
          <Text style={textStyles.secondary}>少吃甜食，每周运动三次，能降低风险。</Text>
        </WhiteCard>
        <WhiteCard>
          <Text style={textStyles.headline}>你的祖先来自黄河流域</Text>
          <Text style={textStyles.note}>2026 年 3 月更新</Text>
        </WhiteCard>
      </View>
    </View>
    <View>
      <SectionHeading title="账号" />
      <RowGroup>
        <Item leftComponent="手机号" rightComponent="138****0001" />
        <Item leftComponent="修改密码" handlePress={press} />
        <Item leftComponent="关于Kelpa" rightComponent="7.2.0" handlePress={press} />
      </RowGroup>
    </View>
    <WhiteCard>
      <EmptyContent
        drawing="NothingFound"
        message="还没有订单"
        buttonText="去看看"
        onPress={press}
      />
    </WhiteCard>
  </View>
);

const styles = StyleSheet.create({
  page: {
    gap: spacing.xl,
    margin: -spacing.lg,
    padding: spacing.lg,
    backgroundColor: PAGE_GROUND,
  },
  cards: { gap: spacing.md },
  result: {
    ...textStyles.body,
    alignSelf: 'flex-start',
    paddingHorizontal: spacing.sm,
    borderRadius: 4,
    backgroundColor: tint(resultColors.slightlyRaised, 0.1),
  },
});
