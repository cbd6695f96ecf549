import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, Ellipse, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';

/** Soft patches of colour, like a country seen through frosted glass. */
const patches = [
  { color: '#b9d4ff', cx: '28%', cy: '42%', rx: '34%', ry: '44%' },
  { color: '#c4ecf2', cx: '58%', cy: '62%', rx: '36%', ry: '46%' },
  { color: '#cfd0ff', cx: '76%', cy: '28%', rx: '26%', ry: '38%' },
];

export const CardBackground = ({ width, height }: { width: number; height: number }) => {
  const id = useId().replace(/\W/g, '');
  return (
    <Svg aria-hidden width={width} height={height} style={styles.background}>
      <Defs>
        {patches.map(({ color }, index) => (
          <RadialGradient key={color} id={`${id}-${index}`}>
            <Stop offset="0" stopColor={color} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        ))}
      </Defs>
      <Rect width="100%" height="100%" fill="#eaf2ff" />
      {patches.map(({ color, ...place }, index) => (
        <Ellipse key={color} {...place} fill={`url(#${id}-${index})`} />
      ))}
    </Svg>
  );
};

const styles = StyleSheet.create({ background: { position: 'absolute', top: 0, left: 0 } });
