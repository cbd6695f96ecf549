import { useReducer } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import {
  environment,
  getDefaultWebUrl,
  getWebUrl,
  resetEnvironment,
  updateWebUrl,
} from '@/core/environment';
import { alertService } from '@/core/overlays/alertService';
import { toastService } from '@/core/overlays/toastService';
import { setHttp } from '@/core/requests/httpClient';
import { getApiEnvironment, saveAPIEnvironment } from '@/platform/buildConfiguration';
import { showActionSheet } from './showActionSheet';
import { ACTION_BLUE, FONT_GRAY, fonts, RED } from './tokens';

/** The developer's machine, as the emulator or the simulator reaches it. */
const localWeb =
  Platform.OS === 'android'
    ? { label: 'Android 模拟器', url: 'http://10.0.2.2:7777' }
    : { label: 'iOS 模拟器', url: 'http://127.0.0.1:7777' };

/** Lets testers choose the server environment and the address of the web pages. */
export const ApiSwitcher = () => {
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  const applyWebUrl = (url: string) => {
    updateWebUrl(url);
    redraw();
    toastService.show({ type: 'success', message: `已切换 webUrl: ${url}` });
  };

  const enterWebUrl = () =>
    alertService.prompt(
      '输入自定义 webUrl',
      '',
      [
        { text: '取消', isCancel: true },
        {
          text: '确认',
          onPress: (typed) => {
            const url = typed.trim();
            if (/^https?:\/\//.test(url)) applyWebUrl(url);
            else if (url) {
              toastService.show({
                type: 'error',
                message: 'URL 必须以 http:// 或 https:// 开头',
              });
            }
          },
        },
      ],
      'plain-text',
      undefined,
      '请输入完整的 webUrl 地址',
    );

  const chooseWebUrl = () => {
    const choices: [string, () => void][] = [
      ['使用环境默认 webUrl', () => applyWebUrl(getDefaultWebUrl())],
      [`本地调试: ${localWeb.label}`, () => applyWebUrl(localWeb.url)],
      ['输入自定义 webUrl', enterWebUrl],
    ];
    alertService.alert(
      '选择 WebUrl',
      `当前 webUrl: ${getWebUrl()}`,
      [{ text: '取消', isCancel: true }],
      <View>
        {choices.map(([text, choose]) => (
          <Pressable
            key={text}
            accessibilityRole="button"
            style={styles.choice}
            onPress={() => {
              alertService.destroy();
              choose();
            }}
          >
            <Text style={styles.choiceText}>{text}</Text>
          </Pressable>
        ))}
      </View>,
    );
  };

  const confirmSwitch = (name: string) =>
    alertService.alert('温馨提示', `确认切换到 ${name} 环境？`, [
      { text: '取消', isCancel: true },
      {
        text: '确认',
        // The next question takes this one's place.
        preventClose: true,
        onPress: () => {
          saveAPIEnvironment(name);
          resetEnvironment(name);
          setHttp();
          redraw();
          chooseWebUrl();
        },
      },
    ]);

  const chooseEnvironment = () =>
    showActionSheet(
      {
        title: '请选择切换环境',
        options: ['取消', 'Test 环境', 'Beta 环境'],
        cancelButtonIndex: 0,
      },
      (index) => index > 0 && confirmSwitch(index === 1 ? 'test' : 'beta'),
    );

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint="长按切换到 online 环境"
      style={styles.panel}
      onPress={chooseEnvironment}
      onLongPress={() => confirmSwitch('online')}
    >
      <Text style={styles.name}>{`当前环境： ${environment.apiName ?? getApiEnvironment()} `}</Text>
      <Text style={styles.webUrl}>{`WebUrl: ${getWebUrl()}`}</Text>
      <Text style={styles.action}>切换 API 环境</Text>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  panel: { width: 200, alignItems: 'center', gap: 4 },
  name: { ...fonts.regular, fontSize: 14 },
  webUrl: { ...fonts.regular, fontSize: 11, color: FONT_GRAY },
  action: { ...fonts.medium, fontSize: 17, color: RED },
  choice: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  choiceText: { ...fonts.regular, fontSize: 16, color: ACTION_BLUE },
});
