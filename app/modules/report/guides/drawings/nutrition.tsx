import { Circle, G, Path, Rect } from 'react-native-svg';
import {
  CORAL,
  CORNFLOWER_BLUE,
  LIGHT_BLUE,
  LIGHT_OLIVE_GREEN,
  ORANGEY_YELLOW,
  PURE_WHITE,
} from '@/components/tokens';
import { Arrow, Drawing, DrawnText, Person } from './parts';

const Glass = ({ x, level, name }: { x: number; level: number; name: string }) => (
  <G>
    <Rect x={x} y={44} width={34} height={66} rx={6} fill={PURE_WHITE} />
    <Rect x={x + 4} y={106 - level} width={26} height={level} rx={3} fill={ORANGEY_YELLOW} />
    <DrawnText x={x + 17} y={34}>
      {name}
    </DrawnText>
  </G>
);

/** The same nutrient, another need. */
export const Needs = () => (
  <Drawing>
    <Person x={62} y={126} clothes={LIGHT_BLUE} hair="long" size={1.25} />
    <Glass x={100} level={26} name="需求正常" />
    <Person x={198} y={126} clothes={CORNFLOWER_BLUE} hair="short" size={1.25} />
    <Glass x={238} level={54} name="需求较高" />
  </Drawing>
);

/** From the plate to where it is used. */
export const Ways = () => (
  <Drawing>
    {[
      { name: '吸收', color: LIGHT_OLIVE_GREEN },
      { name: '转化', color: ORANGEY_YELLOW },
      { name: '利用', color: LIGHT_BLUE },
    ].map(({ name, color }, index) => (
      <G key={name}>
        <Circle cx={56 + index * 94} cy={62} r={30} fill={color} />
        <DrawnText x={56 + index * 94} y={67} fontSize={15} fill={PURE_WHITE} fontWeight="600">
          {name}
        </DrawnText>
        {index > 0 && <Arrow d={`M${index * 94 - 4} 62h20m-7-6 7 6-7 6`} />}
      </G>
    ))}
    <DrawnText x={150} y={124}>
      任何一步的基因不同，需求都会不同
    </DrawnText>
  </Drawing>
);

/** Half vegetables, a quarter each for staple and protein. */
export const Plate = () => (
  <Drawing>
    <Circle cx={98} cy={75} r={62} fill={PURE_WHITE} />
    <Path d="M98 25a50 50 0 0 0 0 100Z" fill={LIGHT_OLIVE_GREEN} />
    <Path d="M98 25a50 50 0 0 1 50 50H98Z" fill={ORANGEY_YELLOW} />
    <Path d="M148 75a50 50 0 0 1-50 50V75Z" fill={CORAL} />
    <Path d="M98 25v100M98 75h50" stroke={PURE_WHITE} strokeWidth={4} />
    {[
      ['蔬菜水果 一半', LIGHT_OLIVE_GREEN],
      ['主食 四分之一', ORANGEY_YELLOW],
      ['鱼肉蛋豆 四分之一', CORAL],
    ].map(([name, color], index) => (
      <G key={name}>
        <Circle cx={180} cy={46 + index * 28} r={5} fill={color} />
        <DrawnText x={192} y={50 + index * 28} textAnchor="start">
          {name}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);
