import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import {
  ACTION_BLUE,
  FONT_BLACK,
  fonts,
  LINE,
  PAGE_GROUND,
  PURE_WHITE,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { textParam } from '@/core/routeParams';
import { KinshipDrawing } from './KinshipDrawing';

const inferRelationMethod = [
  {
    title: '测量共祖片段长度',
    content: '比较两个人的 DNA 序列，找出完全相同的片段，也就是共祖片段，并测量它们的总长度。',
  },
  { title: '划分基因关系级别', content: '按共祖片段的长度范围，划分出不同的基因关系等级。' },
  {
    title: '算法预测亲缘关系',
    content: '通过算法，预测每一个基因关系等级可能对应的亲缘关系。',
  },
];

const relationMaps = [
  ['共祖片段长度：', '两人相似片段的总长度，单位为厘摩（cM），下表简称「共祖长度」。'],
  ['基因关系等级：', '按共祖片段长度划分的关系等级，下表简称「等级」。'],
  ['亲缘关系等级：', '每个等级对应的亲缘关系预测，下表简称「亲缘关系」。'],
  ['亲缘关系可信度：', '预测的亲缘关系有多可靠，下表简称「可信度」。'],
];

const gradeConf = [
  ['1100-3600', '3级以内', '近亲或直系亲属', '近 100%'],
  ['550-1100', '3-4级', '近亲', '近 100%'],
  ['200-550', '4-6级', '一代表亲', '近 100%'],
  ['20-200', '6-9级', '三代及以上表亲', '约 99%'],
  ['6-20', '9级以上', '五代及以上表亲', '约 80%'],
];

const widths = [5, 4, 7, 4];

const Cells = ({ texts, isHead }: { texts: string[]; isHead?: boolean }) => (
  <View style={[styles.cells, isHead && styles.head]}>
    {texts.map((text, index) => (
      <Text
        key={text}
        style={[
          styles.cell,
          isHead && fonts.semibold,
          { flex: widths[index] },
          index === 3 && styles.right,
        ]}
      >
        {text}
      </Text>
    ))}
  </View>
);

const Part = ({
  heading,
  isLast,
  children,
}: {
  heading?: string;
  isLast?: boolean;
  children: ReactNode;
}) => (
  <View style={[styles.part, !isLast && styles.ruled]}>
    {heading && (
      <Text accessibilityRole="header" style={textStyles.headline}>
        {heading}
      </Text>
    )}
    {children}
  </View>
);

/** How kinship is told from DNA, and how far to trust that. */
export const GeneRelationCredibilityDetail = (props: { title?: unknown; imageName?: unknown }) => (
  <View style={styles.page}>
    <KLNavigationBar left="back" middle="如何理解预测结果" right="placeholder" />
    <ScrollView contentContainerStyle={styles.content}>
      <Part heading={textParam(props.title)}>
        <KinshipDrawing imageName={textParam(props.imageName) ?? ''} />
        <Text style={textStyles.note}>
          *各地对亲属的称呼不同。这里的「表亲」泛指堂、表、姨各方的兄弟姐妹以及更远的亲属，对方可能与你同辈，也可能是你的晚辈或长辈。
        </Text>
      </Part>
      <Part heading="什么是关系可信度">
        <Text style={styles.text}>
          基因关系匹配通过比较两个人的共祖片段，判断他们是否来自同一位祖先。但由于基因重组，拥有相同片段并不一定代表有亲缘关系，因此我们为每个预测结果给出可信度。
        </Text>
      </Part>
      <Part heading={'如何通过基因\n推测出你的亲缘关系？'}>
        {inferRelationMethod.map(({ title, content }, index) => (
          <View key={title} style={styles.step}>
            <View style={styles.number}>
              <Text allowFontScaling={false} style={styles.numberText}>
                {index + 1}
              </Text>
            </View>
            <View style={styles.stepTexts}>
              <Text style={textStyles.cardTitle}>{title}</Text>
              <Text style={styles.text}>{content}</Text>
            </View>
          </View>
        ))}
      </Part>
      <Part heading="为什么亲缘关系有可信度？">
        <Text style={styles.text}>
          共祖片段可能由基因重组产生，所以没有亲缘关系的人也可能拥有少量相同的片段。
        </Text>
        <Text style={styles.text}>
          共祖片段越长，由重组产生的可能性越小，亲缘关系的可信度就越高。具体对应关系见下表。
        </Text>
      </Part>
      <Part heading="共祖片段长度及相关亲缘关系对应图" isLast>
        <Text style={textStyles.cardTitle}>图例说明：</Text>
        {relationMaps.map(([title, meaning]) => (
          <Text key={title} style={styles.text}>
            <Text style={styles.term}>{title}</Text>
            {meaning}
          </Text>
        ))}
        <View style={styles.table}>
          <Cells texts={['共祖长度', '等级', '亲缘关系', '可信度']} isHead />
          {gradeConf.map((row) => (
            <Cells key={row[0]} texts={row} />
          ))}
        </View>
        <Text style={textStyles.note}>
          *共祖片段会随着代数增加而减少。家族中开启基因寻亲的成员越多，越有可能确认较远的亲缘关系。
        </Text>
        <Text style={textStyles.note}>
          *随着数据增加，我们会不断完善可信度较低的关系，预测结果可能因此变化。
        </Text>
      </Part>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PURE_WHITE },
  content: {
    paddingHorizontal: spacing.lg,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
  part: { gap: spacing.md, paddingVertical: spacing.xl },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: LINE },
  text: { ...textStyles.secondary, lineHeight: 24 },
  term: { ...fonts.medium, color: FONT_BLACK },
  step: { flexDirection: 'row', gap: spacing.md },
  stepTexts: { flex: 1, gap: spacing.xs },
  number: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ACTION_BLUE,
  },
  numberText: { ...fonts.semibold, fontSize: 14, color: PURE_WHITE },
  table: { borderRadius: radii.card, backgroundColor: PAGE_GROUND, paddingHorizontal: spacing.md },
  cells: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 44 },
  head: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: LINE },
  cell: { ...fonts.regular, fontSize: 13, lineHeight: 18, color: FONT_BLACK },
  right: { textAlign: 'right' },
});
