import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { PURE_WHITE, spacing, textStyles } from '@/components/tokens';

interface Props {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** As wide as the screen: the charts need the room. */
export const LabCard = ({ title, style, children }: Props) => (
  <View style={[styles.card, style]}>
    {!!title && (
      <Text accessibilityRole="header" style={textStyles.cardTitle}>
        {title}
      </Text>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: spacing.md, padding: 20, backgroundColor: PURE_WHITE },
});
