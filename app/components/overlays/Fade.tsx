import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  visible: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const FADE_TIME = 180;

export const Fade = ({ visible, style, children }: Props) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, {
      toValue: visible ? 1 : 0,
      duration: FADE_TIME,
      useNativeDriver: Platform.OS !== 'web',
      isInteraction: false,
    }).start();
  }, [opacity, visible]);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
