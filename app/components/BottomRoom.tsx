import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { appConstants } from '@/core/constants';

/**
 * Styles leave `touchBarHeight` free at the lower edge, as it was when the script loaded. Android may
 * tell only later how much its keys cover, and users can change that: the rest is kept free here.
 */
export const BottomRoom = ({ children }: { children: ReactNode }) => {
  const covered = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const paddingBottom = Math.max(0, covered - appConstants.touchBarHeight);
  return <View style={[styles.fill, { paddingBottom }]}>{children}</View>;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
