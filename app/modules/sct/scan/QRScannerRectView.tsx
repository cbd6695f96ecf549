import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
} from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { Loading } from '@/components/Loading';
import { fonts, PURE_WHITE, spacing } from '@/components/tokens';

export interface QRScannerRectViewProps {
  /** The square in which a code belongs. */
  rectWidth?: number;
  rectHeight?: number;
  /** Around the square. */
  maskColor?: string;
  cornerColor?: string;
  /** 0 draws no corner marks. */
  cornerBorderWidth?: number;
  cornerBorderLength?: number;
  /** Lets the mask reach into the square by `cornerOffsetSize`. */
  isCornerOffset?: boolean;
  cornerOffsetSize?: number;
  isLoading?: boolean;
  /** What lies below the viewfinder. */
  bottomMenuHeight?: number;
  isShowScanBar?: boolean;
  /** Takes the place of the plain line. */
  scanBarImage?: ReactNode;
  scanBarColor?: string;
  scanBarHeight?: number;
  scanBarMargin?: number;
  /** Milliseconds from top to bottom. */
  scanBarAnimateTime?: number;
  hintText?: string;
  hintTextStyle?: StyleProp<TextStyle>;
  hintTextPosition?: number;
}

const corners = [
  { top: 0, left: 0, borderRightWidth: 0, borderBottomWidth: 0 },
  { top: 0, right: 0, borderBottomWidth: 0, borderLeftWidth: 0 },
  { right: 0, bottom: 0, borderTopWidth: 0, borderLeftWidth: 0 },
  { bottom: 0, left: 0, borderTopWidth: 0, borderRightWidth: 0 },
];

/** Where the camera looks for a code: a clear square in a dark mask, with a line that moves down. */
export const QRScannerRectView = ({
  rectWidth = 200,
  rectHeight = 200,
  maskColor = '#0000004D',
  cornerColor = '#22ff00',
  cornerBorderWidth = 4,
  cornerBorderLength = 20,
  isCornerOffset = false,
  cornerOffsetSize = 0,
  isLoading = false,
  bottomMenuHeight = 0,
  isShowScanBar = true,
  scanBarImage,
  scanBarColor = '#22ff00',
  scanBarHeight = 1.5,
  scanBarMargin = 6,
  scanBarAnimateTime = 2500,
  hintText = '将二维码/条码放入框内，即可自动扫描',
  hintTextStyle,
  hintTextPosition = 130,
}: QRScannerRectViewProps) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const sweep = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: scanBarAnimateTime,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [progress, scanBarAnimateTime]);

  const mask = { backgroundColor: maskColor };
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, rectHeight] });
  return (
    <View style={[styles.area, { bottom: bottomMenuHeight }]}>
      <View style={[styles.above, mask]} />
      <View style={styles.row}>
        <View style={[styles.beside, mask]} />
        <View style={{ width: rectWidth, height: rectHeight }}>
          {isCornerOffset && (
            <View
              style={[
                StyleSheet.absoluteFill,
                { borderWidth: cornerOffsetSize, borderColor: maskColor },
              ]}
            />
          )}
          <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
            <Path
              d="M1 14V6a5 5 0 0 1 5-5h8M86 1h8a5 5 0 0 1 5 5v8M99 86v8a5 5 0 0 1-5 5h-8M14 99H6a5 5 0 0 1-5-5v-8"
              fill="none"
              stroke={PURE_WHITE}
              strokeWidth={1.4}
              strokeLinecap="round"
            />
          </Svg>
          {isShowScanBar && (
            <Animated.View
              style={[
                styles.bar,
                { right: scanBarMargin, left: scanBarMargin, transform: [{ translateY }] },
              ]}
            >
              {scanBarImage ?? (
                <View style={{ height: scanBarHeight, backgroundColor: scanBarColor }} />
              )}
            </Animated.View>
          )}
          {cornerBorderWidth > 0 &&
            corners.map((corner, index) => (
              <View
                key={index}
                style={[
                  styles.corner,
                  {
                    width: cornerBorderLength,
                    height: cornerBorderLength,
                    borderWidth: cornerBorderWidth,
                    borderColor: cornerColor,
                  },
                  corner,
                ]}
              />
            ))}
          {isLoading && (
            <View style={[StyleSheet.absoluteFill, styles.loading]}>
              <Loading size="lg" type="emphasis" isBlur={false} />
            </View>
          )}
        </View>
        <View style={[styles.beside, mask]} />
      </View>
      <View style={[styles.below, mask]} />
      {!!hintText && (
        <Text style={[styles.hint, { bottom: hintTextPosition }, hintTextStyle]}>{hintText}</Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, right: 0, left: 0, pointerEvents: 'none' },
  // The square stands a little lower than the middle.
  above: { flexGrow: 1, flexBasis: 32 },
  below: { flexGrow: 1, flexBasis: 0 },
  row: { flexDirection: 'row' },
  beside: { flex: 1 },
  bar: { position: 'absolute', top: 0 },
  corner: { position: 'absolute' },
  loading: { alignItems: 'center', justifyContent: 'center' },
  hint: {
    ...fonts.regular,
    position: 'absolute',
    right: spacing.lg,
    left: spacing.lg,
    fontSize: 14,
    color: PURE_WHITE,
    textAlign: 'center',
  },
});
