import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appConstants } from '@/core/constants';
import { Placeholder } from './navigationBar/Placeholder';
import { fonts, NAVBAR_BG_COLOR } from './tokens';

interface Props {
  title?: string;
  /** Also fills the strip under the status bar. */
  color?: string;
  titleColor?: string;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A coloured header that pushes the content down. */
export const HeaderView = ({
  title = '',
  color = NAVBAR_BG_COLOR,
  titleColor = '#fff',
  leftComponent = <Placeholder />,
  rightComponent = <Placeholder />,
  style,
}: Props) => (
  <View style={[styles.bar, { backgroundColor: color }, style]}>
    <View style={styles.row}>
      <Text
        accessibilityRole="header"
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.title, { color: titleColor }]}
      >
        {title}
      </Text>
      <View style={[styles.end, styles.left]}>{leftComponent}</View>
      <View style={[styles.end, styles.right]}>{rightComponent}</View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingTop: appConstants.statusBarHeight },
  row: { height: appConstants.headerHeight, justifyContent: 'center' },
  title: { ...fonts.semibold, marginHorizontal: 50, fontSize: 18, textAlign: 'center' },
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 0 },
  right: { right: 0 },
});
