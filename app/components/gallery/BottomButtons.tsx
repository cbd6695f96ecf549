import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BottomFullBtn } from '../BottomFullBtn';
import { FluidButton } from '../FluidButton';
import { fonts, LINE, spacing } from '../tokens';

const samples: ComponentProps<typeof BottomFullBtn>[] = [
  { children: '下一题' },
  { children: '完成', disabled: true },
  { styleType: 'double', titles: ['继续填写', '结束填写'], secondBtnType: 'emphasis' },
  {
    styleType: 'double',
    titles: ['使用', '不用'],
    disabled: { first: true },
    disableType: 'prompt',
  },
  { children: '确定', loading: true },
];

const content = '内容在按钮上方逐渐淡出。'.repeat(14);

export const BottomButtons = () => (
  <View style={styles.list}>
    {samples.map((sample, index) => (
      <View key={index} style={styles.frame}>
        <Text style={styles.content}>{content}</Text>
        <BottomFullBtn {...sample} />
      </View>
    ))}
    <View style={styles.frame}>
      <Text style={styles.content}>{content}</Text>
      <FluidButton>私信</FluidButton>
    </View>
  </View>
);

const styles = StyleSheet.create({
  list: { gap: spacing.lg },
  frame: { height: 220, borderWidth: 1, borderColor: LINE, overflow: 'hidden' },
  content: { ...fonts.regular, padding: spacing.md, fontSize: 15, lineHeight: 24 },
});
