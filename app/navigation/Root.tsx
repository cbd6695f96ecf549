import { useEffect } from 'react';
import { Platform, StatusBar, StyleSheet, Text, View } from 'react-native';
import { ACTION_BLUE, BROWNISH_GREY, FONT_BLACK, fonts } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { environment } from '@/core/environment';
import { klapp, processValues } from '@/core/klapp';
import { alertService } from '@/core/overlays/alertService';
import { appStorage } from '@/core/storage';
import { lockPortrait } from '@/platform/orientation';
import { hideSplashScreen } from '@/platform/splashScreen';
import { openUrl } from '@/platform/systemLinks';
import { navigator } from './navigator';
import { leaveApp } from './startUp/leaveApp';
import { setJPushAuth } from './startUp/push';

const agreementKey = 'agreementAlertDownloadApp';

const points = [
  '1.我们尊重并保护您的个人信息，并在《隐私政策》中详细说明了相关事项；',
  '2.在您使用Kelpa时，我们会遵循《隐私政策》收集、使用信息；',
  '3.为保证提供所必需的服务，我们会收集设备信息，用于通知您检测结果变更；',
  '4.摄像头、位置及手机存储权限只有经过显著授权才会在实现扫码、分享等功能时使用。',
];

const LegalLink = ({ page, children }: { page: 'legal' | 'privacy'; children: string }) => (
  <Text
    accessibilityRole="link"
    style={styles.link}
    onPress={() =>
      openUrl(environment.webUrl + appConstants.legalConfig[page].webUri).catch(() => {})
    }
  >
    {children}
  </Text>
);

const agreement = () => (
  <View style={styles.agreement}>
    <Text style={styles.welcome}>欢迎来到Kelpa!</Text>
    {points.map((point) => (
      <Text key={point} style={styles.message}>
        {point}
      </Text>
    ))}
    <Text style={styles.message}>
      您可以阅读完整版<LegalLink page="legal">《服务协议》</LegalLink>和
      <LegalLink page="privacy">《隐私政策》</LegalLink>
      点击「同意」即可开始使用Kelpa。
    </Text>
  </View>
);

/** Calls back with true when the user has just agreed, with false when that stood on record. */
export const validateServiceAgreement = async (done: (isNew: boolean) => void) => {
  const isOnRecord = await appStorage.load({ key: agreementKey }).then(
    () => true,
    () => false,
  );
  if (isOnRecord) {
    done(false);
    return;
  }
  hideSplashScreen();
  alertService.alert('服务协议与隐私政策', agreement(), [
    { text: '不同意并退出', onPress: leaveApp, preventClose: true, isCancel: true },
    {
      text: '同意',
      onPress: () => {
        appStorage.save({ key: agreementKey, data: true }).catch(() => {});
        done(true);
      },
    },
  ]);
};

const setStatusBar = () => {
  StatusBar.setBarStyle('dark-content');
  if (Platform.OS !== 'android') return;
  const canBeTranslucent = Platform.Version >= 23;
  StatusBar.setTranslucent(canBeTranslucent);
  StatusBar.setBackgroundColor(canBeTranslucent ? 'transparent' : 'black');
};

/** The first screen of a start: draws nothing and lets start-up go on once the user has agreed. */
export const Root = () => {
  useEffect(() => {
    setStatusBar();
    Object.assign(klapp, {
      isFirstLaunch: true,
      notifyCanGoDetail: false,
      isRegisterUser: false,
      navigator,
    });
    Object.assign(processValues, { navRouteList: [], reduxTypeList: [] });
    // For trying screens out from the developer console.
    if (!environment.isRelease) Object.assign(globalThis, { klapp });
    setJPushAuth(false);
    lockPortrait().catch(() => {});
    validateServiceAgreement(() => navigator.navigate('appInitStack'));
  }, []);
  return null;
};

const styles = StyleSheet.create({
  agreement: { gap: 8 },
  welcome: { ...fonts.medium, fontSize: 15, lineHeight: 24, color: FONT_BLACK },
  message: { ...fonts.regular, fontSize: 13, lineHeight: 21, color: BROWNISH_GREY },
  link: { color: ACTION_BLUE },
});
