import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { FloatingHeader } from '@/components/headers/FloatingHeader';
import { FONT_BLACK, fonts, NAVBAR_BG_COLOR, PURE_WHITE } from '@/components/tokens';
import { appConstants } from '@/core/constants';

interface Props {
  title?: string;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** The list has scrolled under the bar. */
  isBlur: boolean;
  /** Replaces the bar's own colour in both looks. */
  backgroundColor?: string;
  showBorderBottom?: boolean;
}

const isIos = Platform.OS === 'ios';
const plain = isIos ? NAVBAR_BG_COLOR : PURE_WHITE;
const seeThrough = isIos ? 'rgba(250, 250, 250, 0.9)' : PURE_WHITE;

/** The title bar that floats over a list. */
export const ListHeader = ({
  title = ' ',
  leftComponent = <View style={styles.space} />,
  rightComponent = <View style={styles.space} />,
  isBlur,
  backgroundColor = isBlur ? seeThrough : plain,
  showBorderBottom = true,
}: Props) => (
  <FloatingHeader
    isBlur={isBlur}
    backgroundColor={backgroundColor}
    hasBottomBorder={showBorderBottom}
  >
    <View style={styles.row}>
      <Text
        accessibilityRole="header"
        allowFontScaling={false}
        numberOfLines={isBlur ? 1 : 2}
        style={styles.title}
      >
        {title}
      </Text>
      <View style={[styles.end, styles.left]}>{leftComponent}</View>
      <View style={[styles.end, styles.right]}>{rightComponent}</View>
    </View>
  </FloatingHeader>
);

const styles = StyleSheet.create({
  row: { height: appConstants.headerHeight, alignItems: 'center', justifyContent: 'center' },
  title: { ...fonts.semibold, width: 200, fontSize: 17, color: FONT_BLACK, textAlign: 'center' },
  space: { width: 20, height: 20 },
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 10 },
  right: { right: 20 },
});
