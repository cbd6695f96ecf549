import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { navigator } from '@/navigation/navigator';
import { sections } from './gallery/sections';
import { IconFont } from './IconFont';
import { ACTION_BLUE, FONT_BLACK, fonts, LINE, spacing, textStyles } from './tokens';

/** The developers' look at everything the UI kit offers, one section at a time. */
export function ExampleComponentList() {
  const [current, setCurrent] = useState(0);
  const { Content } = sections[current];

  return (
    <View style={styles.page}>
      <View style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="返回"
          hitSlop={9}
          onPress={() => navigator.pop()}
        >
          <IconFont name="ic_26_back_button" size={26} />
        </Pressable>
        <Text style={styles.title}>组件列表</Text>
        <View style={styles.placeholder} />
      </View>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist">
          {sections.map(({ title }, index) => (
            <Pressable
              key={title}
              role="tab"
              aria-selected={index === current}
              onPress={() => setCurrent(index)}
              style={styles.tab}
            >
              <Text style={[styles.tabText, index === current && styles.chosen]}>{title}</Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      <ScrollView key={current} contentContainerStyle={styles.content}>
        <Content />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.statusBarHeight, backgroundColor: '#fff' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: appConstants.headerHeight,
    paddingHorizontal: spacing.lg,
  },
  title: { ...fonts.semibold, fontSize: 17, color: FONT_BLACK },
  placeholder: { width: 26 },
  tab: { paddingHorizontal: spacing.md, paddingVertical: 10 },
  tabText: { ...fonts.regular, fontSize: 15, color: FONT_BLACK },
  chosen: { ...fonts.semibold, color: ACTION_BLUE },
  content: {
    padding: spacing.lg,
    paddingBottom: spacing.xl + textStyles.touchBarPb.paddingBottom,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: LINE,
  },
});
