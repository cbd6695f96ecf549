import { type ReactNode, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TabBar, TabView, type TabViewProps } from 'react-native-tab-view';
import { screenMetrics } from '@/core/screenMetrics';
import { ACTION_BLUE, fonts, ICON_GREY, LINE, PURE_WHITE } from './tokens';

interface TabPage {
  key: string;
  title?: string;
  component: ReactNode;
}

type Options = Omit<TabViewProps<TabPage>, 'navigationState' | 'renderScene' | 'renderTabBar'>;

export interface TabPagesProps extends Partial<Options> {
  tabList: TabPage[];
  /** Lets the row of tabs scroll sideways. */
  scrollEnabled?: boolean;
  tabStyle?: StyleProp<ViewStyle>;
  /** The page that shows, for a screen that changes it itself; `onIndexChange` then keeps it. */
  index?: number;
  /** Stands at the end of the row of tabs. */
  barEnd?: ReactNode;
}

/**
 * Pages side by side under a row of tabs, changed by a tap or a swipe. With `lazy` a page is built
 * when it first shows.
 */
export const TabPages = ({
  tabList,
  scrollEnabled,
  tabStyle,
  index: givenIndex,
  barEnd,
  style,
  ...options
}: TabPagesProps) => {
  const [ownIndex, setOwnIndex] = useState(0);
  // A link may ask for a page that isn't there.
  const index = Math.max(Math.min(Math.trunc(givenIndex ?? ownIndex), tabList.length - 1), 0);
  return (
    <TabView
      initialLayout={{ width: screenMetrics.window.width }}
      onIndexChange={setOwnIndex}
      {...options}
      style={[styles.pages, style]}
      navigationState={{ index, routes: tabList }}
      renderScene={({ route }) => tabList.find(({ key }) => key === route.key)?.component}
      commonOptions={{ labelStyle: styles.label, ...options.commonOptions }}
      renderTabBar={(bar) => (
        <View style={styles.row}>
          <TabBar
            {...bar}
            activeColor={ACTION_BLUE}
            inactiveColor={ICON_GREY}
            indicatorStyle={styles.indicator}
            scrollEnabled={scrollEnabled}
            style={styles.bar}
            tabStyle={tabStyle}
          />
          {barEnd}
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  // A browser scrolls even hidden parts to reach what is still sliding in, and leaves them there.
  pages: Platform.select({ web: { overflow: 'clip' as 'hidden' }, default: {} }),
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
    backgroundColor: PURE_WHITE,
  },
  bar: { flex: 1, backgroundColor: PURE_WHITE, elevation: 0, shadowOpacity: 0 },
  label: { ...fonts.medium, margin: 0, fontSize: 15 },
  indicator: { backgroundColor: ACTION_BLUE },
});
