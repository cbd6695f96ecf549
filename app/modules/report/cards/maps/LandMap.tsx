import { G, Path, Rect, Svg } from 'react-native-svg';
import { chinaLand, seaLine, southernSea, worldLand } from './landShapes';

const SEA = '#3b4359';
const LAND = '#566182';
const LINE = '#8b95b5';
const { frame } = southernSea;

interface Props {
  area: 'world' | 'china';
  width: number;
  sea?: string;
}

/** A map in muted colours, over which coloured regions and their names are drawn. */
export const LandMap = ({ area, width, sea = SEA }: Props) => (
  <Svg aria-hidden width={width} height={(width * 244) / 375} viewBox="0 0 375 244">
    <Rect width={375} height={244} fill={sea} />
    {area === 'world' ? (
      <Path d={worldLand} fill={LAND} scale={0.5} />
    ) : (
      <>
        <G scale={0.5}>
          <Path d={chinaLand} fill={LAND} stroke={sea} />
          <Path d={seaLine} fill={LINE} />
        </G>
        <G scale={0.25}>
          <Path d={southernSea.land} fill={LAND} />
          <Path d={southernSea.line} fill={LINE} stroke={LINE} strokeWidth={1.5} />
        </G>
        <Rect {...frame} fill="none" stroke={LINE} strokeWidth={0.5} rx={2} />
      </>
    )}
  </Svg>
);
