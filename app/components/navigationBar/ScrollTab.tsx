import { StyleSheet, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { TabPages, type TabPagesProps } from '../TabPages';

/** Tabs under the title; their pages fill the screen below the bar. */
export const ScrollTab = ({ tabList = [], ...options }: Partial<TabPagesProps>) =>
  tabList.length > 0 && (
    <View style={styles.pages}>
      <TabPages tabList={tabList} {...options} />
    </View>
  );

const styles = StyleSheet.create({
  pages: { height: screenMetrics.window.heightFix - appConstants.secondaryHeaderHeight },
});
