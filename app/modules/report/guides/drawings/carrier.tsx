import { G, Rect } from 'react-native-svg';
import { CORNFLOWER_BLUE, LIGHT_BLUE, ORANGEY_YELLOW, PURE_WHITE, tint } from '@/components/tokens';
import { Arrow, Drawing, DrawnText, Pair } from './parts';

const father: [string, string] = [CORNFLOWER_BLUE, LIGHT_BLUE];
const mother: [string, string] = [ORANGEY_YELLOW, tint(ORANGEY_YELLOW, 0.5)];

/** None, one or both copies changed. */
export const Copies = () => (
  <Drawing>
    {[
      { name: '未携带', changed: [] },
      { name: '携带者', changed: [true] },
      { name: '可能患病', changed: [true, true] },
    ].map(({ name, changed }, index) => (
      <G key={name}>
        <Rect x={18 + index * 92} y={16} width={80} height={118} rx={12} fill={PURE_WHITE} />
        <Pair
          x={58 + index * 92}
          y={30}
          colors={[CORNFLOWER_BLUE, ORANGEY_YELLOW]}
          changed={changed}
          height={60}
        />
        <DrawnText x={58 + index * 92} y={116}>
          {name}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);

const children = [
  { name: '未携带', colors: [father[1], mother[1]], changed: [false, false] },
  { name: '携带者', colors: [father[0], mother[1]], changed: [true, false] },
  { name: '携带者', colors: [father[1], mother[0]], changed: [false, true] },
  { name: '患病', colors: [father[0], mother[0]], changed: [true, true] },
] as { name: string; colors: [string, string]; changed: boolean[] }[];

/** What two carriers can pass on. */
export const Children = () => (
  <Drawing>
    <DrawnText x={62} y={34}>
      爸爸
    </DrawnText>
    <Pair x={96} y={10} colors={father} changed={[true]} height={38} />
    <Pair x={206} y={10} colors={mother} changed={[true]} height={38} />
    <DrawnText x={240} y={34}>
      妈妈
    </DrawnText>
    <Arrow d="M96 52v6h110v-6M150 58v6M42 72v-8h216v8M114 64v8M186 64v8" />
    {children.map(({ name, colors, changed }, index) => (
      <G key={index}>
        <Pair x={42 + index * 72} y={78} colors={colors} changed={changed} height={34} />
        <DrawnText x={42 + index * 72} y={127} fontSize={11}>
          {name}
        </DrawnText>
        <DrawnText x={42 + index * 72} y={142} fontSize={11}>
          25%
        </DrawnText>
      </G>
    ))}
  </Drawing>
);
