import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { TabBar, TabView, type TabViewProps } from 'react-native-tab-view';
import { screenMetrics } from '@/core/screenMetrics';
import { ACTION_BLUE, fonts, ICON_GREY, PURE_WHITE } from './tokens';

export interface TabPage {
  key: string;
  title?: string;
  component: ReactNode;
}

type Options = Omit<
  TabViewProps<TabPage>,
  'navigationState' | 'onIndexChange' | 'renderScene' | 'renderTabBar'
>;

export interface TabPagesProps extends Partial<Options> {
  tabList: TabPage[];
  /** Lets the row of tabs scroll sideways. */
  scrollEnabled?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
}

/**
 * Pages side by side under a row of tabs, changed by a tap or a swipe. With `lazy` a page is built
 * when it first shows.
 */
export const TabPages = ({ tabList, scrollEnabled, tabStyle, ...options }: TabPagesProps) => {
  const [index, setIndex] = useState(0);
  return (
    <TabView
      initialLayout={{ width: screenMetrics.window.width }}
      {...options}
      navigationState={{ index: Math.min(index, tabList.length - 1), routes: tabList }}
      onIndexChange={setIndex}
      renderScene={({ route }) => tabList.find(({ key }) => key === route.key)?.component}
      commonOptions={{ labelStyle: styles.label, ...options.commonOptions }}
      renderTabBar={(bar) => (
        <TabBar
          {...bar}
          activeColor={ACTION_BLUE}
          inactiveColor={ICON_GREY}
          indicatorStyle={styles.indicator}
          scrollEnabled={scrollEnabled}
          style={styles.bar}
          tabStyle={tabStyle}
        />
      )}
    />
  );
};

const styles = StyleSheet.create({
  bar: { backgroundColor: PURE_WHITE, elevation: 0, shadowOpacity: 0 },
  label: { ...fonts.medium, margin: 0, fontSize: 15 },
  indicator: { backgroundColor: ACTION_BLUE },
});
