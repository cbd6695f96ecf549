import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import {
  FONT_LIGHT_BLACK,
  fonts,
  ICON_GREY,
  PURE_WHITE,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { BaseScreen } from '@/navigation/BaseScreen';

const paragraphs = [
  '基因关系是指Kelpa数据库中与你有相似基因片段的人，他们在近三百年内可能与你有共同的祖先。',
  '要找到你的基因关系，需要把你和其他所有Kelpa用户的基因两两比对，运算量极大。',
  '基因关系分布的生成会比报告晚 10 个工作日左右，请耐心等待。',
];
const note =
  '* 每个人基因关系数量不同，受Kelpa用户数量影响，并非每个人都能匹配出基因关系，但随着Kelpa用户数量的增加，你的基因关系也会越来越多。';

export class GeneDistributionDesc extends BaseScreen {
  render() {
    return (
      <View style={styles.page}>
        <KLNavigationBar left="back" />
        <ScrollView contentContainerStyle={styles.content}>
          <Text accessibilityRole="header" style={styles.title}>
            关于基因关系分布
          </Text>
          {paragraphs.map((paragraph) => (
            <Text key={paragraph} style={styles.text}>
              {paragraph}
            </Text>
          ))}
          <Text style={styles.note}>{note}</Text>
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  content: {
    paddingTop: appConstants.secondaryHeaderHeight + spacing.lg,
    paddingHorizontal: spacing.lg,
    paddingBottom: appConstants.touchBarHeight + 30,
  },
  title: { ...textStyles.pageTitle, marginBottom: spacing.lg },
  text: { ...fonts.regular, marginBottom: 16, fontSize: 16, lineHeight: 27, color: ICON_GREY },
  note: { ...fonts.regular, marginTop: 14, fontSize: 12, lineHeight: 20, color: FONT_LIGHT_BLACK },
});
