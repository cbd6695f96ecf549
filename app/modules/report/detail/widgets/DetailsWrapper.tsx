import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { type GlyphName, IconFont } from '@/components/IconFont';
import { LINE, PURE_WHITE, radii, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { useThemeColor } from '../themeColor';

interface Props {
  icon: GlyphName;
  title: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled section of a report item. */
export const DetailsWrapper = ({ icon, title, style, children }: Props) => {
  const color = useThemeColor();
  return (
    <View style={[styles.card, style]}>
      <View style={styles.header}>
        <IconFont name={icon} size={22} color={color} />
        <Text accessibilityRole="header" allowFontScaling={false} style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: spacing.lg,
    marginHorizontal: spacing.lg,
    padding: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: PURE_WHITE,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingBottom: spacing.md,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  title: { ...textStyles.cardTitle, flex: 1 },
});
