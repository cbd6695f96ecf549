import { StyleSheet, Text, View } from 'react-native';
import { FullButton } from '../FullButton';
import { ExplainSheet } from '../overlays/ExplainSheet';
import { spacing, textStyles } from '../tokens';
import { type Example, Examples } from './Examples';

const line = '「其他」表示未开启寻亲服务的用户';
const long = Array.from({ length: 14 }, (_, index) => `${index + 1}. ${line}。`).join('\n');

const examples: Example[] = [
  ['一行文字', () => ExplainSheet.show({ title: '其他是什么', content: line })],
  ['很长的文字', () => ExplainSheet.show({ title: '如何计算得出摄入量？', content: long })],
  [
    '圆角，带按钮',
    () =>
      ExplainSheet.show({
        title: '分享检测结果',
        round: true,
        content: (
          <View style={styles.list}>
            <Text style={textStyles.module_header}>对方可以查看这位检测人的全部报告。</Text>
            <FullButton handlePress={() => ExplainSheet.hide()}>我知道了</FullButton>
          </View>
        ),
      }),
  ],
  [
    '一张接着一张',
    () => {
      ExplainSheet.show({ title: '第一张', content: line });
      setTimeout(() => ExplainSheet.show({ title: '第二张', content: long }), 1000);
    },
  ],
  [
    '固定高度',
    () =>
      ExplainSheet.show({
        title: '固定高度',
        content: <Text style={styles.wide}>{line}</Text>,
        canScroll: false,
      }),
  ],
];

export default function ExplainSamples() {
  return <Examples examples={examples} />;
}

const styles = StyleSheet.create({ list: { gap: spacing.md }, wide: { padding: 20 } });
