import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { BACKGROUND_COLOR, fonts, PURE_WHITE } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';

interface Props {
  /** From 0 to 100. */
  value?: number;
  backgroundColor: string;
  /** Of the track. */
  style?: StyleProp<ViewStyle>;
}

/** A bar with its number at the end; an empty track without one. */
export const BarPercent = ({ value, backgroundColor, style }: Props) => (
  <View style={[styles.track, style]}>
    <View style={[styles.bar, { width: `${value ?? 0}%`, backgroundColor }]}>
      <Text allowFontScaling={false} numberOfLines={1} style={styles.value}>
        {value}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  track: {
    width: screenMetrics.window.width / 1.88,
    height: 14,
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR,
  },
  bar: { height: 14, overflow: 'hidden' },
  value: {
    ...fonts.regular,
    paddingRight: 5,
    fontSize: 14,
    // In a line as low as the bar, iOS would cut off the digits.
    lineHeight: 20,
    marginTop: -3,
    color: PURE_WHITE,
    textAlign: 'right',
  },
});
