import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { appConstants } from '@/core/constants';
import { screenMetrics } from '@/core/screenMetrics';
import { Blur } from '../Blur';

interface Props {
  /** Content has scrolled under it. */
  isBlur: boolean;
  backgroundColor: string;
  /** While it is blurred. */
  hasBottomBorder: boolean;
  children: ReactNode;
}

/** The frame of a header that lies over the content. */
export const FloatingHeader = ({ isBlur, backgroundColor, hasBottomBorder, children }: Props) => (
  <View style={[styles.header, isBlur && hasBottomBorder && styles.bordered]}>
    {isBlur ? (
      <Blur blurType="xlight" style={[StyleSheet.absoluteFill, { backgroundColor }]} />
    ) : (
      <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 99,
    paddingTop: appConstants.statusBarHeight,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: 'transparent',
  },
  bordered: { borderBottomColor: 'rgba(6, 8, 40, 0.1)' },
});
