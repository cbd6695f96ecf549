import type { ReactNode } from 'react';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { Blur } from './Blur';
import { Placeholder } from './navigationBar/Placeholder';
import { fonts } from './tokens';

interface Props {
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  title?: string;
  blurType?: 'xlight' | 'light' | 'dark';
  titleColor?: string;
}

/** A plain blurred header over the content, with a title and an item at each end. */
export const SecondaryHeader = ({
  leftComponent = <Placeholder />,
  rightComponent = <Placeholder />,
  title,
  blurType = 'xlight',
  titleColor = '#28282A',
}: Props) => {
  const isDark = blurType === 'dark';
  return (
    <View style={[styles.header, !isDark && styles.lightBorder]}>
      <Blur
        blurType={blurType}
        blurAmount={10}
        style={[
          StyleSheet.absoluteFill,
          Platform.OS !== 'ios' && { backgroundColor: isDark ? 'rgb(40, 40, 42)' : '#FAFAFA' },
        ]}
      />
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
};

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 99,
    height: appConstants.secondaryHeaderHeight,
    paddingTop: appConstants.statusBarHeight,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: 'transparent',
  },
  lightBorder: { borderBottomColor: '#e2e2e2' },
  row: { height: appConstants.headerHeight, justifyContent: 'center' },
  title: { ...fonts.semibold, marginHorizontal: 50, fontSize: 18, textAlign: 'center' },
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  left: { left: 15 },
  right: { right: 15 },
});
