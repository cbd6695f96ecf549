import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CORAL, fonts, ORANGEY_YELLOW, ORANGISH, PURE_WHITE, WHITE } from '@/components/tokens';

interface Props {
  /** -1 low, 0 middle, 1 high; any other marks none. */
  level?: number;
  size?: { nodeWithTextSize: number; lineWidth: number; lineHeight: number; fontSize: number };
}

const steps = [
  { value: -1, text: '低', color: ORANGEY_YELLOW },
  { value: 0, text: '中', color: ORANGISH },
  { value: 1, text: '高', color: CORAL },
];

const usualSize = { nodeWithTextSize: 20, lineWidth: 15, lineHeight: 2, fontSize: 12 };

const circle = (size: number, backgroundColor: string) => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  backgroundColor,
});

/** Low, middle or high, as one of three steps. */
export const DottedLevel = ({ level, size = usualSize }: Props) => {
  const { nodeWithTextSize, lineWidth, lineHeight, fontSize } = size;
  return (
    <View style={styles.steps}>
      {steps.map(({ value, text, color }, index) => (
        <Fragment key={value}>
          {index > 0 && <View style={[styles.line, { width: lineWidth, height: lineHeight }]} />}
          {value === level ? (
            <View style={[styles.node, circle(nodeWithTextSize, color)]}>
              <Text allowFontScaling={false} style={[styles.text, { fontSize }]}>
                {text}
              </Text>
            </View>
          ) : (
            <View style={circle(nodeWithTextSize / 2, WHITE)} />
          )}
        </Fragment>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  steps: { flexDirection: 'row', alignItems: 'center' },
  line: { backgroundColor: WHITE },
  node: { alignItems: 'center', justifyContent: 'center' },
  text: { ...fonts.semibold, color: PURE_WHITE },
});
