import type { ViewStyle } from 'react-native';

export const snapPoint = { scrollSnapAlign: 'center' } as ViewStyle;

export const snapRow = { scrollSnapType: 'x mandatory' } as ViewStyle;
