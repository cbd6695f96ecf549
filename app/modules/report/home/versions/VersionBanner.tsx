import { StyleSheet, Text, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { fonts, LIGHT_BLUE, PURE_WHITE } from '@/components/tokens';

const turns = [0, 1, 2, 3, 4, 5, 6, 7];
const width = 50;

/** The two strands cross after each half turn. */
const strand = (side: 1 | -1) =>
  turns
    .map((turn) => {
      const top = turn % 2 ? -side * 26 : side * 26;
      return `C${turn * width + 20},${top} ${turn * width + 30},${top} ${(turn + 1) * width},0`;
    })
    .join('');

const rungs = turns
  .flatMap((turn) =>
    [
      [13, 13],
      [25, 19],
      [37, 13],
    ].map(([x, y]) => `M${turn * width + x},${-y}V${y}`),
  )
  .join('');

const Helix = () => (
  <Svg
    aria-hidden
    width="100%"
    height={80}
    viewBox="0 -56 400 80"
    preserveAspectRatio="xMidYMid slice"
    style={styles.helix}
  >
    <Path d={rungs} stroke={PURE_WHITE} strokeWidth={2} opacity={0.2} />
    <Path
      d={`M0,0${strand(1)}M0,0${strand(-1)}`}
      fill="none"
      stroke={PURE_WHITE}
      strokeWidth={5}
      opacity={0.3}
    />
  </Svg>
);

interface Props {
  name: string;
  englishName: string;
}

/** Heads the home of a product that looks at one subject. */
export const VersionBanner = ({ name, englishName }: Props) => (
  <View style={styles.banner}>
    <Helix />
    <Text allowFontScaling={false} accessibilityRole="header" style={styles.name}>
      {name}
    </Text>
    <Text allowFontScaling={false} style={styles.englishName}>
      {englishName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    height: 180,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    overflow: 'hidden',
    backgroundColor: LIGHT_BLUE,
  },
  helix: { position: 'absolute', right: 0, bottom: 8, left: 0 },
  name: { ...fonts.semibold, fontSize: 24, lineHeight: 34, color: PURE_WHITE, textAlign: 'center' },
  englishName: {
    ...fonts.latin,
    fontSize: 16,
    lineHeight: 22,
    color: PURE_WHITE,
    textAlign: 'center',
  },
});
