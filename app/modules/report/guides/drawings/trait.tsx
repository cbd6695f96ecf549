import { Circle, G, Path, Rect } from 'react-native-svg';
import {
  CORAL,
  CORNFLOWER_BLUE,
  DEEP_LILAC,
  GREYISH,
  LIGHT_BLUE,
  ORANGEY_YELLOW,
  ORANGISH,
  PURE_WHITE,
} from '@/components/tokens';
import { Medal } from '../../lists/Medal';
import { Arrow, Drawing, DrawnText, Pair, Person } from './parts';

export const Differences = () => (
  <Drawing>
    <Person x={58} y={150} clothes={LIGHT_BLUE} hair="long" size={1.35} />
    <Person x={150} y={150} clothes={ORANGISH} hair="short" size={1.5} />
    <Person x={242} y={150} clothes={DEEP_LILAC} hair="long" size={1.25} />
    {['爱吃甜食', '喝酒脸红', '早睡早起'].map((name, index) => (
      <G key={name}>
        <Rect x={22 + index * 92} y={14} width={72} height={24} rx={12} fill={PURE_WHITE} />
        <DrawnText x={58 + index * 92} y={30}>
          {name}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);

/** One place decides. */
export const OneGene = () => (
  <Drawing>
    {[
      { x: 86, name: '干耳垢', type: 'TT', color: LIGHT_BLUE },
      { x: 214, name: '湿耳垢', type: 'CT 或 CC', color: ORANGEY_YELLOW },
    ].map(({ x, name, type, color }) => (
      <G key={name}>
        <Rect x={x - 50} y={16} width={100} height={118} rx={12} fill={PURE_WHITE} />
        <Pair x={x} y={30} colors={[color, color]} height={42} />
        <DrawnText x={x} y={94} fontWeight="600" fontSize={14}>
          {type}
        </DrawnText>
        <DrawnText x={x} y={118}>
          {name}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);

/** Many places add up. */
export const ManyGenes = () => (
  <Drawing>
    {[26, 44, 18, 36, 52, 30, 22, 40].map((height, index) => (
      <Rect
        key={index}
        x={28 + index * 16}
        y={110 - height}
        width={10}
        height={height}
        rx={5}
        fill={[LIGHT_BLUE, CORNFLOWER_BLUE, ORANGEY_YELLOW, CORAL][index % 4]}
      />
    ))}
    <DrawnText x={88} y={132}>
      许多基因，各出一点力
    </DrawnText>
    <Arrow d="M170 78h28m-8-7 8 7-8 7" />
    <Person x={242} y={112} clothes={ORANGISH} hair="short" size={1.2} />
    <DrawnText x={242} y={132}>
      一种特质
    </DrawnText>
  </Drawing>
);

/** A ring of which one part is the reader's. */
export const SameAsMe = () => (
  <Drawing>
    <Circle cx={92} cy={75} r={38} fill="none" stroke={GREYISH} strokeWidth={24} />
    <Path d="M92 35a40 40 0 0 1 31.5 64.7" fill="none" stroke={ORANGISH} strokeWidth={30} />
    <Circle cx={176} cy={56} r={5} fill={ORANGISH} />
    <DrawnText x={190} y={60} textAnchor="start" fontWeight="600">
      36% 和我一样
    </DrawnText>
    <Circle cx={176} cy={92} r={5} fill={GREYISH} />
    <DrawnText x={190} y={96} textAnchor="start">
      64% 是其他结果
    </DrawnText>
  </Drawing>
);

/** One among many wins medals. */
export const Rarity = () => (
  <Drawing>
    {[34, 92, 208, 266].map((x) => (
      <Person key={x} x={x} y={150} clothes={GREYISH} hair="short" size={0.9} />
    ))}
    <Person x={150} y={150} clothes={ORANGISH} hair="long" size={1.25} />
    {[0, 1, 2].map((index) => (
      <G key={index} transform={`translate(${102 + index * 34} 14)`}>
        <Medal size={28} />
      </G>
    ))}
  </Drawing>
);
