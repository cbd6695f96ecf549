import { Pressable, StyleSheet, Text } from 'react-native';
import { FONT_RED, PURE_WHITE, radii, textStyles } from '@/components/tokens';
import { alertService } from '@/core/overlays/alertService';
import { versionText } from '@/core/versionText';
import { navigator } from '@/navigation/navigator';
import { userLogout } from '../session/sessionEnd';
import { RowsPage } from './RowsPage';

const askToLogOut = () =>
  alertService.alert('温馨提示', '是否确认退出该账号？', [
    { text: '取消', isCancel: true },
    { text: '退出', onPress: () => void userLogout() },
  ]);

export const Setting = () => (
  <RowsPage
    title="设置"
    groups={[
      [
        {
          leftComponent: '账户与安全',
          handlePress: () => navigator.push('usercenter/account-safe'),
        },
      ],
      [
        {
          leftComponent: '关于Kelpa',
          rightComponent: versionText,
          handlePress: () => navigator.push('usercenter/contract-us'),
        },
        {
          leftComponent: '法律协议',
          handlePress: () => navigator.push('usercenter/law/list'),
        },
      ],
    ]}
  >
    <Pressable
      accessibilityRole="button"
      onPress={askToLogOut}
      style={({ pressed }) => [styles.logout, pressed && styles.pressed]}
    >
      <Text style={styles.logoutText}>退出登录</Text>
    </Pressable>
  </RowsPage>
);

const styles = StyleSheet.create({
  logout: {
    alignItems: 'center',
    paddingVertical: 12,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  pressed: { opacity: 0.4 },
  logoutText: { ...textStyles.body, color: FONT_RED },
});
