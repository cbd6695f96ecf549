import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

export type BlurType = 'xlight' | 'light' | 'dark';

const tints = { xlight: 'extraLight', light: 'light', dark: 'dark' } as const;

export const BackdropBlur = ({ type, amount }: { type: BlurType; amount: number }) => (
  <BlurView tint={tints[type]} intensity={amount} style={StyleSheet.absoluteFill} />
);
