import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Drawing } from '@/components/errors/Drawing';
import { KLNavigationBar } from '@/components/navigationBar/KLNavigationBar';
import { PURE_WHITE, spacing, textStyles } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { settings } from '@/core/settings';

const detail = [
  'App 暂不提供原始数据下载功能，如需下载原始数据，请在电脑上登录Kelpa官网进行下载',
  settings.websiteUrl.replace(/^\w+:\/\//, ''),
  '',
  '下载路径：个人中心->检测人->检测服务->下载原始数据/下载拓展数据集/下载父系祖源深度检测数据',
].join('\n');

/** Where to get the raw data of a test. */
export const DownloadSctData = () => (
  <View style={styles.page}>
    <KLNavigationBar left="back" middle="下载原始数据" right="placeholder" isBlur={false} />
    <ScrollView contentContainerStyle={styles.content}>
      <Drawing name="OnWebsite" />
      <Text selectable style={textStyles.body}>
        {detail}
      </Text>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: appConstants.secondaryHeaderHeight, backgroundColor: PURE_WHITE },
  content: {
    alignItems: 'center',
    gap: spacing.xl,
    paddingTop: 80,
    paddingHorizontal: spacing.xl,
    paddingBottom: spacing.xl + appConstants.touchBarHeight,
  },
});
