import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';

/** Why the first relatives come later than the report. */
export const GeneRelationCalculate = () => (
  <View style={styles.page}>
    <KLNavigationBar left="back" hasBottomBorder={false} />
    <ScrollView contentContainerStyle={styles.content}>
      <Text accessibilityRole="header" style={textStyles.pageTitle}>
        关于基因关系的计算
      </Text>
      <Text style={textStyles.body}>
        基因关系，是 Kelpa
        数据库中与你拥有相似基因片段的人。为了找到他们，我们需要把你的基因数据与其他每一位用户逐一比对，计算量非常大。
      </Text>
      <Text style={textStyles.body}>首批基因关系会比报告晚 10 个工作日左右发放。</Text>
      <Text style={textStyles.body}>
        请耐心等待，你的首批基因关系计算完成后，我们会第一时间通知你。
      </Text>
      <Text style={textStyles.note}>
        *
        每个人的基因关系数量不同，与用户总量有关，并不是每个人都能匹配到亲属。随着用户增加，我们会继续为你推送新的基因关系。
      </Text>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: appConstants.secondaryHeaderHeight,
    backgroundColor: PURE_WHITE,
  },
  content: {
    gap: spacing.lg,
    padding: spacing.xl,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
});
