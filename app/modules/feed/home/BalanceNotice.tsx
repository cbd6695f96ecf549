import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import {
  ACTION_BLUE,
  FONT_LIGHT_BLACK,
  PURE_WHITE,
  spacing,
  textStyles,
} from '@/components/tokens';

export interface BalanceTips {
  showTip?: boolean;
  title?: string;
  /** A path of the web host. */
  webRoute?: string;
  /** The type of the log entry that notes its dismissal. */
  type?: string;
}

interface Props {
  title?: string;
  gotoBalance: () => void;
  closeBalanceTips: () => void;
}

/** Floats at the bottom of the home. */
export const BalanceNotice = ({ title, gotoBalance, closeBalanceTips }: Props) => (
  <View style={styles.notice}>
    <Text accessibilityRole="link" onPress={gotoBalance} style={styles.text}>
      {title}
      <Text style={styles.link}> 点击查看</Text>
    </Text>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="关闭"
      hitSlop={12}
      onPress={closeBalanceTips}
    >
      <IconFont name="ic_16_close_tiny" size={16} color={FONT_LIGHT_BLACK} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  notice: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    minHeight: 48,
    paddingVertical: spacing.md,
    paddingHorizontal: 20,
    backgroundColor: PURE_WHITE,
    boxShadow: '0 -2px 12px rgba(6, 8, 40, 0.08)',
  },
  text: { ...textStyles.secondary, flex: 1 },
  link: { color: ACTION_BLUE },
});
