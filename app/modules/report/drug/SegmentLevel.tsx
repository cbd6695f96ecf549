import { StyleSheet, Text, View } from 'react-native';
import {
  BROWNISH_GREY,
  CORNFLOWER_BLUE,
  DEEP_LILAC,
  fonts,
  LIGHT_BLUE,
  PAGE_GROUND,
  PURE_WHITE,
} from '@/components/tokens';

const segments = [
  { level: -1, text: '减少', color: DEEP_LILAC },
  { level: 0, text: '正常', color: LIGHT_BLUE },
  { level: 1, text: '增加', color: CORNFLOWER_BLUE },
];

interface Props {
  /** -1, 0 or 1; none is picked out for any other. */
  level?: number;
  /** Of one segment. */
  size?: { width: number; height: number };
  textSize?: number;
}

/** How much of a drug suits the person: less, the usual dose, or more. */
export const SegmentLevel = ({ level, size = { width: 40, height: 24 }, textSize = 12 }: Props) => (
  <View
    accessible
    accessibilityLabel={segments.find((one) => one.level === level)?.text}
    style={[styles.bar, { borderRadius: size.height / 2 }]}
  >
    {segments.map((segment) => {
      const isOwn = segment.level === level;
      return (
        <View
          key={segment.level}
          style={[styles.segment, size, isOwn && { backgroundColor: segment.color }]}
        >
          <Text
            allowFontScaling={false}
            style={[styles.text, isOwn && styles.own, { fontSize: textSize }]}
          >
            {segment.text}
          </Text>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignSelf: 'center', overflow: 'hidden' },
  segment: { alignItems: 'center', justifyContent: 'center', backgroundColor: PAGE_GROUND },
  text: { ...fonts.regular, color: BROWNISH_GREY },
  own: { ...fonts.semibold, color: PURE_WHITE },
});
