import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Circle, Ellipse, G, Path, Svg } from 'react-native-svg';
import { DARK_GRAY_BLUE, LIGHT_OLIVE_GREEN, ORANGEY_YELLOW, tint } from '@/components/tokens';

export const LANDSCAPE_HEIGHT = 110;

const sky = tint(LIGHT_OLIVE_GREEN, 0.16);
const far = tint(LIGHT_OLIVE_GREEN, 0.36);
const near = tint(LIGHT_OLIVE_GREEN, 0.5);

const Tree = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <G transform={`translate(${x} ${y}) scale(${size})`}>
    <Path d="M0 0v-20" stroke={DARK_GRAY_BLUE} strokeWidth={3} strokeLinecap="round" />
    <Ellipse cx={0} cy={-28} rx={11} ry={16} fill={LIGHT_OLIVE_GREEN} />
  </G>
);

/** Hills at sunrise, or a way that goes on between them. */
export const Banner = ({
  hasRoad = false,
  children,
}: {
  hasRoad?: boolean;
  children: ReactNode;
}) => (
  <View style={styles.banner}>
    <Svg
      aria-hidden
      width="100%"
      height={LANDSCAPE_HEIGHT}
      viewBox={`0 0 390 ${LANDSCAPE_HEIGHT}`}
      preserveAspectRatio="xMidYMax slice"
      style={styles.landscape}
    >
      <Circle cx={290} cy={38} r={17} fill={tint(ORANGEY_YELLOW, 0.6)} />
      <Path d="M0 62C60 20 130 26 190 48S320 20 390 40V110H0Z" fill={far} />
      <Path d="M0 88C90 54 170 76 240 72S350 58 390 72V110H0Z" fill={near} />
      {hasRoad && <Path d="M150 110C170 94 214 88 202 75H209C226 90 200 96 226 110Z" fill={sky} />}
      <Tree x={46} y={76} size={0.9} />
      <Tree x={72} y={72} size={0.65} />
      <Tree x={346} y={66} size={0.8} />
    </Svg>
    {children}
  </View>
);

const styles = StyleSheet.create({
  banner: { backgroundColor: sky, overflow: 'hidden' },
  landscape: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
