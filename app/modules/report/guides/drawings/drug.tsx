import { G, Path, Rect } from 'react-native-svg';
import {
  CORAL,
  CORNFLOWER_BLUE,
  DEEP_LILAC,
  FONT_LIGHT_BLACK,
  LIGHT_BLUE,
  LIGHT_OLIVE_GREEN,
  ORANGISH,
  PURE_WHITE,
  tint,
} from '@/components/tokens';
import { Arrow, Drawing, DrawnText, Person } from './parts';

const Capsule = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y}) rotate(-30)`}>
    <Rect x={-22} y={-9} width={44} height={18} rx={9} fill={PURE_WHITE} />
    <Path d="M-13-9H0V9h-13a9 9 0 0 1 0-18Z" fill={DEEP_LILAC} />
  </G>
);

/** One medicine, three outcomes. */
export const Reactions = () => (
  <Drawing>
    <Capsule x={150} y={24} />
    <Arrow d="M126 36 76 54M150 42v10M174 36l50 18" />
    {[
      { name: '效果好', color: LIGHT_OLIVE_GREEN },
      { name: '效果弱', color: LIGHT_BLUE },
      { name: '有副作用', color: ORANGISH },
    ].map(({ name, color }, index) => (
      <G key={name}>
        <Person
          x={58 + index * 92}
          y={122}
          clothes={color}
          hair={index === 1 ? 'long' : 'short'}
          size={1.02}
        />
        <DrawnText x={58 + index * 92} y={140}>
          {name}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);

const curves = [
  { d: 'M36 116C56 20 76 18 104 52S170 74 268 78', name: '代谢慢', color: ORANGISH, x: 246, y: 72 },
  {
    d: 'M36 116C56 44 76 44 96 72S140 110 216 112',
    name: '代谢快',
    color: CORNFLOWER_BLUE,
    x: 196,
    y: 106,
  },
];

/** How long a medicine stays in the body. */
export const Metabolism = () => (
  <Drawing>
    <Rect x={36} y={46} width={236} height={42} fill={tint(LIGHT_OLIVE_GREEN, 0.4)} />
    <DrawnText x={266} y={40} textAnchor="end" fontSize={11} fill={FONT_LIGHT_BLACK}>
      有效的浓度
    </DrawnText>
    <Path d="M36 22v96h236" fill="none" stroke={FONT_LIGHT_BLACK} strokeWidth={1.5} />
    {curves.map(({ d, name, color, x, y }) => (
      <G key={name}>
        <Path d={d} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
        <DrawnText x={x} y={y} fontSize={11}>
          {name}
        </DrawnText>
      </G>
    ))}
    <DrawnText x={16} y={15} textAnchor="start" fontSize={11}>
      血液中的浓度
    </DrawnText>
    <DrawnText x={272} y={136} textAnchor="end" fontSize={11}>
      服药后的时间
    </DrawnText>
  </Drawing>
);

/** What the four results ask for. */
export const Doses = () => (
  <Drawing>
    {[
      { name: '减少', count: 1, color: DEEP_LILAC },
      { name: '正常', count: 2, color: LIGHT_BLUE },
      { name: '增加', count: 3, color: CORNFLOWER_BLUE },
      { name: '谨慎使用', count: 0, color: ORANGISH },
    ].map(({ name, count, color }, index) => (
      <G key={name} transform={`translate(${45 + index * 70} 0)`}>
        <Rect x={-30} y={20} width={60} height={110} rx={10} fill={PURE_WHITE} />
        {Array.from({ length: count }, (_, pill) => (
          <Rect
            key={pill}
            x={-12}
            y={78 - pill * 16}
            width={24}
            height={11}
            rx={5.5}
            fill={color}
          />
        ))}
        {count === 0 && (
          <Path
            d="M0 38 22 78H-22ZM0 51v12M0 69.5v.5"
            fill="none"
            stroke={CORAL}
            strokeWidth={4}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
        <DrawnText x={0} y={114}>
          {name}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);

/** The result goes along to the doctor. */
export const WithDoctor = () => (
  <Drawing>
    <Person x={78} y={150} clothes={LIGHT_BLUE} hair="long" size={1.6} />
    <Person x={222} y={150} clothes={PURE_WHITE} hair="short" size={1.6} />
    <Path d="M214 108 222 122 230 108" fill="none" stroke={CORNFLOWER_BLUE} strokeWidth={3} />
    <G transform="translate(150 66)">
      <Rect x={-26} y={-34} width={52} height={68} rx={6} fill={PURE_WHITE} />
      <Path
        d="M-15-20H15M-15 4H15M-15 14H6"
        stroke={tint(CORNFLOWER_BLUE, 0.4)}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Rect x={-15} y={-12} width={30} height={9} rx={4.5} fill={DEEP_LILAC} />
    </G>
  </Drawing>
);
