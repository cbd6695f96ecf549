import { Circle, G, Path, Rect } from 'react-native-svg';
import {
  CORAL,
  CORNFLOWER_BLUE,
  chartColors,
  DEEP_LILAC,
  LIGHT_BLUE,
  ORANGEY_YELLOW,
  PURE_WHITE,
} from '@/components/tokens';
import { Arrow, Drawing, DrawnText, Person } from './parts';

const grandparents = [CORNFLOWER_BLUE, LIGHT_BLUE, ORANGEY_YELLOW, CORAL];

const Shares = ({ x, y, colors }: { x: number; y: number; colors: string[] }) => (
  <G>
    {colors.map((color, index) => (
      <Rect
        key={color}
        x={x - 28 + (index * 56) / colors.length}
        y={y}
        width={56 / colors.length}
        height={10}
        fill={color}
      />
    ))}
  </G>
);

/** Four colours come together in a grandchild. */
export const Inheritance = () => (
  <Drawing>
    {grandparents.map((color, index) => (
      <Shares key={color} x={48 + index * 68} y={26} colors={[color]} />
    ))}
    {['爷爷', '奶奶', '外公', '外婆'].map((name, index) => (
      <DrawnText key={name} x={48 + index * 68} y={18}>
        {name}
      </DrawnText>
    ))}
    <Arrow d="M48 42v10h68v-10M82 52v14M184 42v10h68v-10M218 52v14" />
    <Shares x={82} y={74} colors={grandparents.slice(0, 2)} />
    <Shares x={218} y={74} colors={grandparents.slice(2)} />
    <DrawnText x={48} y={83} textAnchor="end">
      爸爸
    </DrawnText>
    <DrawnText x={252} y={83} textAnchor="start">
      妈妈
    </DrawnText>
    <Arrow d="M82 90v8h136v-8M150 98v9" />
    <Shares x={150} y={114} colors={grandparents} />
    <DrawnText x={116} y={123} textAnchor="end">
      你
    </DrawnText>
  </Drawing>
);

const Line = ({
  hair,
  color,
  names,
}: {
  hair: 'short' | 'long';
  color: string;
  names: string[];
}) => (
  <>
    {names.map((name, index) => (
      <G key={name}>
        <Person x={48 + index * 68} y={104} clothes={color} hair={hair} size={0.95} />
        <DrawnText x={48 + index * 68} y={126}>
          {name}
        </DrawnText>
        {index > 0 && <Arrow d={`M${2 + index * 68} 72h22m-6-5 6 5-6 5`} color={color} />}
      </G>
    ))}
  </>
);

/** The Y goes from father to son. */
export const FathersLine = () => (
  <Drawing>
    <Line hair="short" color={CORNFLOWER_BLUE} names={['曾祖父', '祖父', '父亲', '儿子']} />
    {[0, 1, 2, 3].map((index) => (
      <G key={index}>
        <Circle cx={48 + index * 68} cy={24} r={12} fill={CORNFLOWER_BLUE} />
        <DrawnText x={48 + index * 68} y={28.5} fill={PURE_WHITE} fontWeight="600">
          Y
        </DrawnText>
      </G>
    ))}
  </Drawing>
);

/** Mitochondria go from mother to child. */
export const MothersLine = () => (
  <Drawing>
    <Line hair="long" color={CORAL} names={['曾外祖母', '外祖母', '母亲', '孩子']} />
    {[0, 1, 2, 3].map((index) => (
      <G key={index} transform={`translate(${48 + index * 68} 24)`}>
        <Rect x={-16} y={-9} width={32} height={18} rx={9} fill={CORAL} />
        <Path
          d="M-10 4V-3M-4-5V3M2 4V-3M8-5V3"
          stroke={PURE_WHITE}
          strokeWidth={2.5}
          strokeLinecap="round"
        />
      </G>
    ))}
  </Drawing>
);

const peoples = [
  ['北方汉族', 52],
  ['南方汉族', 31],
  ['畲族', 11],
  ['其他', 6],
] as const;

/** A person's shares of several peoples. */
export const Peoples = () => (
  <Drawing>
    {peoples.map(([name, share], index) => (
      <G key={name}>
        <DrawnText x={84} y={34 + index * 30} textAnchor="end">
          {name}
        </DrawnText>
        <Rect x={96} y={25 + index * 30} width={140} height={10} rx={5} fill={PURE_WHITE} />
        <Rect
          x={96}
          y={25 + index * 30}
          width={(140 * share) / 52}
          height={10}
          rx={5}
          fill={[...chartColors.slice(0, 3), DEEP_LILAC][index]}
        />
        <DrawnText x={244} y={34 + index * 30} textAnchor="start">
          {`${share}%`}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);
