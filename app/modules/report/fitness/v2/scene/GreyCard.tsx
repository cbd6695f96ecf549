import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PAGE_GROUND, radii } from '@/components/tokens';

/** Holds a drawing on a white page. */
export const GreyCard = ({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}) => <View style={[styles.card, style]}>{children}</View>;

const styles = StyleSheet.create({
  card: { borderRadius: radii.card, backgroundColor: PAGE_GROUND },
});
