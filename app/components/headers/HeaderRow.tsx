import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { Placeholder } from '../navigationBar/Placeholder';
import { fonts } from '../tokens';

export interface HeaderRowProps {
  title?: string;
  titleColor?: string;
  titleSize?: number;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
}

/** A title in the middle, however wide the items at the ends are. */
export const HeaderRow = ({
  title = '',
  titleColor,
  titleSize = 15,
  leftComponent = <Placeholder />,
  rightComponent = <Placeholder />,
}: HeaderRowProps) => (
  <View style={styles.row}>
    <Text
      accessibilityRole="header"
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.title, { color: titleColor, fontSize: titleSize }]}
    >
      {title}
    </Text>
    <View style={[styles.end, styles.left]}>{leftComponent}</View>
    <View style={[styles.end, styles.right]}>{rightComponent}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { height: appConstants.headerHeight, justifyContent: 'center' },
  title: { ...fonts.semibold, marginHorizontal: 50, letterSpacing: 0.4, textAlign: 'center' },
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 0 },
  right: { right: 0 },
});
