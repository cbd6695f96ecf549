import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FullButton } from '../FullButton';
import { KLNavigationBar, type KLNavigationBarProps } from '../navigationBar/KLNavigationBar';
import { CORNFLOWER_BLUE, PAGE_GROUND, spacing } from '../tokens';

const save = { type: 'textButton', params: { text: '保存', isBold: true } } as const;
const bell = { type: 'iconBtn', params: { icon: 'ic_26_notifications', hasRedDot: true } } as const;
const person = { name: '林海藻' };

const getSamples = (): KLNavigationBarProps[] => [
  { left: 'back', middle: '返回和标题' },
  { left: 'back', middle: '标题', right: { type: 'textButton', params: { text: '完成并且保存' } } },
  {
    left: { type: 'textButton', params: { text: '取消' } },
    middle: '很长很长的标题在这里会被截断因为放不下',
    right: save,
  },
  {
    left: 'back',
    middle: '两个图标',
    right: [bell, { type: 'search', params: { searchModule: 'report' } }],
  },
  { left: 'back', middle: { type: 'avatarText', params: person }, right: 'placeholder' },
  {
    middle: { type: 'searchTextInput', params: { placeholder: '搜索检测人' } },
    right: { type: 'textButton', params: { text: '取消' } },
  },
  {
    left: { type: 'primaryTitle', params: { content: '发现' } },
    right: { type: 'blueButton', params: { text: '私信' } },
  },
  {
    left: 'back',
    middle: '遗传对比',
    right: 'placeholder',
    bottom: { type: 'searchBar', params: { inputText: '搜索对比项目' } },
  },
  {
    left: 'back',
    middle: '滑动标签',
    bottom: {
      type: 'scrollTab',
      params: {
        tabList: ['通知', '私信', '收藏'].map((title) => ({
          key: title,
          title,
          component: <Text style={styles.page}>{title}</Text>,
        })),
      },
    },
  },
  { left: 'back', middle: '深色', right: bell, blurType: 'dark', isTransparent: true },
];

export const Bars = () => {
  const [step, setStep] = useState(1);
  const [isHidden, setIsHidden] = useState(false);
  const [isShowAll, setIsShowAll] = useState(true);
  const frame = (bar: KLNavigationBarProps, index: number) => (
    <View
      key={index}
      style={[styles.frame, !!bar.bottom && styles.high, bar.blurType === 'dark' && styles.dark]}
    >
      <KLNavigationBar {...bar} />
    </View>
  );
  return (
    <View style={styles.list}>
      {getSamples().map(frame)}
      {frame(
        {
          left: 'back',
          middle: `第${step}步`,
          right: save,
          progressInfo: { count: 4, index: step },
          isHideHeader: isHidden,
          isShowAll,
        },
        -1,
      )}
      <FullButton handlePress={() => setStep((step % 4) + 1)}>下一步</FullButton>
      <FullButton handlePress={() => setIsHidden(!isHidden)}>收起</FullButton>
      <FullButton handlePress={() => setIsShowAll(!isShowAll)}>隐藏</FullButton>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: spacing.lg, marginHorizontal: -spacing.lg },
  frame: { height: 60, overflow: 'hidden', backgroundColor: PAGE_GROUND },
  high: { height: 160 },
  page: { padding: spacing.sm, textAlign: 'center' },
  dark: { backgroundColor: CORNFLOWER_BLUE },
});
