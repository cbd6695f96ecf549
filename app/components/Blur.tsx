import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { BackdropBlur, type BlurType } from '@/platform/backdropBlur';

interface Props {
  style?: StyleProp<ViewStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  blurType?: BlurType;
  blurAmount?: number;
  children?: ReactNode;
}

/** Blurs what lies behind it on iOS alone: give it a background that also works without. */
export const Blur = ({
  style,
  wrapperStyle,
  blurType = 'light',
  blurAmount = 10,
  children,
}: Props) => (
  <View style={style}>
    <BackdropBlur type={blurType} amount={blurAmount} />
    <View style={wrapperStyle}>{children}</View>
  </View>
);
