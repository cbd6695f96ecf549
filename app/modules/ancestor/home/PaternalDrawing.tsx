import { Circle, G, Path, Svg } from 'react-native-svg';

/** How far back a test follows the line: the plain report, the basic test, the full sequence. */
type Depth = 1 | 2 | 3;

const branches: [way: string, end: [x: number, y: number]][] = [
  ['M70 122V92C70 74 44 80 44 58', [44, 50]],
  ['M70 100C70 78 98 82 98 60', [98, 52]],
  ['M44 60C44 40 24 46 24 28', [24, 20]],
  ['M44 58C44 38 62 42 62 26', [62, 18]],
  ['M98 60C98 40 84 44 84 28', [84, 20]],
  ['M98 60C98 40 118 44 118 28', [118, 20]],
];
const shown = { 1: 2, 2: 4, 3: 6 };

/** A paternal tree in white, with more branches the deeper the test goes. */
export const PaternalDrawing = ({ depth }: { depth: Depth }) => (
  <Svg aria-hidden width={140} height={122} viewBox="0 0 140 122">
    <G fill="none" stroke="#fff" strokeWidth={5} strokeLinecap="round" opacity={0.45}>
      <Path
        d={branches
          .slice(0, shown[depth])
          .map(([way]) => way)
          .join('')}
      />
    </G>
    {branches.slice(0, shown[depth]).map(([way, [x, y]]) => (
      <Circle key={way} cx={x} cy={y} r={8} fill="#fff" opacity={0.9} />
    ))}
  </Svg>
);
