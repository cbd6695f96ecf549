import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fonts, PURE_WHITE, RED } from '@/components/tokens';

interface Props {
  badge?: number;
  style?: StyleProp<ViewStyle>;
}

/** The number of new entries, or a dot when the number is unknown. */
export const MassageBadge = ({ badge, style }: Props) => {
  if (!badge) return <View style={[styles.dot, style]} />;
  return (
    <View style={[styles.pill, style]}>
      <Text allowFontScaling={false} style={styles.count}>
        {badge > 99 ? '99+' : badge}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: RED },
  pill: {
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    borderRadius: 9,
    backgroundColor: RED,
  },
  count: { ...fonts.semibold, fontSize: 11, lineHeight: 18, color: PURE_WHITE },
});
