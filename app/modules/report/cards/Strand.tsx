import { StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

const points = Array.from({ length: 48 }, (_, index) => {
  const angle = index * 0.3 + 0.6;
  return { x: index * 8.2 - 4, offset: Math.sin(angle) * 52 };
});

const side = (sign: number) =>
  `M${points.map(({ x, offset }) => `${x.toFixed(1)} ${(75 + sign * offset).toFixed(1)}`).join('L')}`;

const rungs = points
  .filter(({ offset }, index) => index % 2 === 0 && Math.abs(offset) > 8)
  .map(({ x, offset }) => `M${x.toFixed(1)} ${75 - offset}V${75 + offset}`)
  .join('');

/** Takes the room that the text of a card leaves, with a quiet double strand. */
export const Strand = () => (
  <View aria-hidden style={styles.room}>
    <Svg
      width="100%"
      height="100%"
      viewBox="0 0 375 150"
      preserveAspectRatio="none"
      style={StyleSheet.absoluteFill}
    >
      <Path d={rungs} stroke="#fff" strokeOpacity={0.07} strokeWidth={2} />
      <Path d={side(1) + side(-1)} fill="none" stroke="#fff" strokeOpacity={0.13} strokeWidth={4} />
    </Svg>
  </View>
);

const styles = StyleSheet.create({ room: { flex: 1, maxHeight: 240, marginTop: 'auto' } });
