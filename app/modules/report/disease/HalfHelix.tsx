import { Path, Svg } from 'react-native-svg';
import { GREYISH, LIGHT_BLUE } from '@/components/tokens';

const HEIGHT = 84;
const WIDTH = 24;

const strand = 'M22 2C2 12 2 30 12 42S22 72 2 82';
/** From the strand to the middle line, which the other half shares. */
const rungs = 'M14 7H24M7 17H24M5 27H24M9 37H24M14 47H24M17 57H24M15 67H24';

interface Props {
  isRisk: boolean;
  isMirrored?: boolean;
}

/** One allele: half of a double helix. */
export const HalfHelix = ({ isRisk, isMirrored = false }: Props) => {
  const look = {
    fill: 'none',
    stroke: isRisk ? LIGHT_BLUE : GREYISH,
    strokeLinecap: 'round',
  } as const;
  return (
    <Svg
      aria-hidden
      width={WIDTH}
      height={HEIGHT}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      style={isMirrored && { transform: [{ scaleX: -1 }] }}
    >
      <Path d={rungs} {...look} strokeWidth={2} strokeOpacity={0.5} />
      <Path d={strand} {...look} strokeWidth={4} />
    </Svg>
  );
};
