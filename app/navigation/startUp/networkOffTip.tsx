import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { IconFont } from '@/components/IconFont';
import { fonts, RED } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import { klapp } from '@/core/klapp';
import { rootLayer } from '@/core/overlays/rootLayer';
import type { RouteKey } from '../routes';

const guide: RouteKey = 'auth/guide';
const settingsScreen: RouteKey = 'network/setting';

/** The login guide stays free of it while it is the only screen. */
const isWanted = () => {
  const routes = klapp.navigator?.getCurrentRouteStack();
  return routes && !(routes.length === 1 && routes[0].routeName === guide);
};

const NetworkTip = ({ onclose }: { onclose?: () => void }) => {
  const [isShown] = useState(isWanted);
  if (!isShown) return null;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => {
        klapp.navigator.push(settingsScreen);
        onclose?.();
      }}
      style={styles.strip}
    >
      <IconFont name="ic_16_alert_tiny_solid" size={16} color={RED} />
      <Text style={styles.text}>当前网络不可用，请检查你的网络设置</Text>
    </Pressable>
  );
};

let panel: ReturnType<typeof rootLayer.mount> | undefined;

const off = () => panel?.destroy();

/** The strip over every screen that says that the phone is offline. */
export const networkOffTip = {
  show() {
    off();
    panel = rootLayer.mount(<NetworkTip onclose={off} />);
  },
  off,
};

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: appConstants.statusBarHeight,
    left: 0,
    right: 0,
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: '#ffe9e8',
  },
  text: { ...fonts.regular, flexShrink: 1, fontSize: 14, color: '#606062' },
});
