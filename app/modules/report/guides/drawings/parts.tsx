import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { G, Path, Rect, Svg, Text as SvgText, type TextProps } from 'react-native-svg';
import {
  FONT_BLACK,
  fonts,
  GREYISH,
  LIGHT_OLIVE_GREEN,
  ORANGISH,
  PURE_WHITE,
  radii,
  tint,
} from '@/components/tokens';

export { Person } from '@/components/errors/drawings/parts';

/** A drawing of 300 by 150 on a soft ground. */
export const Drawing = ({ children }: { children: ReactNode }) => (
  <Svg aria-hidden viewBox="0 0 300 150" style={styles.drawing}>
    <Rect width={300} height={150} rx={radii.button} fill={tint(LIGHT_OLIVE_GREEN, 0.14)} />
    {children}
  </Svg>
);

const styles = StyleSheet.create({
  drawing: { width: '100%', aspectRatio: 2 },
});

/** A short text whose middle is at `x`. */
export const DrawnText = (props: TextProps) => (
  <SvgText
    fontFamily={fonts.regular.fontFamily}
    fontSize={12}
    textAnchor="middle"
    fill={FONT_BLACK}
    {...props}
  />
);

export const Arrow = ({ d, color = GREYISH }: { d: string; color?: string }) => (
  <Path
    d={d}
    fill="none"
    stroke={color}
    strokeWidth={2.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

interface PairProps {
  x: number;
  y: number;
  colors: [string, string];
  /** Which of the two has a changed place. */
  changed?: boolean[];
  height?: number;
}

/** Two chromosomes side by side; `x` is between them. */
export const Pair = ({ x, y, colors, changed = [], height = 48 }: PairProps) => (
  <G>
    {colors.map((color, index) => {
      const left = x - 11 + index * 13;
      return (
        <G key={index}>
          <Rect x={left} y={y} width={9} height={height} rx={4.5} fill={color} />
          {changed[index] && (
            <Rect
              x={left - 2}
              y={y + height * 0.3}
              width={13}
              height={9}
              rx={3}
              fill={ORANGISH}
              stroke={PURE_WHITE}
              strokeWidth={1.5}
            />
          )}
        </G>
      );
    })}
  </G>
);
