import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useFollowing } from '../useFollowing';

interface Props {
  visible: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const FADE_TIME = 180;

export const Fade = ({ visible, style, children }: Props) => {
  const opacity = useFollowing(visible ? 1 : 0, FADE_TIME, 0);
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
};
