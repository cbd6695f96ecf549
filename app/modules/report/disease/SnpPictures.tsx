import { G, Path, Rect, Svg, Text as SvgText } from 'react-native-svg';
import {
  CORNFLOWER_BLUE,
  FONT_BLACK,
  GREYISH,
  LIGHT_BLUE,
  ORANGEY_YELLOW,
  PAGE_GROUND,
  PURE_WHITE,
} from '@/components/tokens';

interface Size {
  width: number;
  height: number;
}

const people = [
  { name: '甲', bases: 'ATGCCTA' },
  { name: '乙', bases: 'ATGTCTA' },
];
/** The base in which the two differ. */
const SNP = 3;

const CAPTION = 'SNP 位点';

const label = { fontSize: 13, textAnchor: 'middle', fill: FONT_BLACK } as const;

/** Two people's letters, which differ in one place. */
export const SnpPicture = (size: Size) => (
  <Svg aria-hidden viewBox="0 0 320 222" {...size}>
    <Rect width={320} height={222} rx={12} fill={PAGE_GROUND} />
    <Rect x={158} y={34} width={36} height={152} rx={8} fill={ORANGEY_YELLOW} fillOpacity={0.25} />
    {people.map(({ name, bases }, row) => (
      <G key={name} y={52 + row * 72}>
        <SvgText {...label} x={28} y={27}>
          {name}
        </SvgText>
        <Path d="M50 44H306" stroke={GREYISH} strokeWidth={4} strokeLinecap="round" />
        {[...bases].map((base, index) => (
          <G key={index} x={52 + index * 36}>
            <Rect
              width={28}
              height={36}
              y={4}
              rx={6}
              fill={index === SNP ? ORANGEY_YELLOW : LIGHT_BLUE}
            />
            <SvgText
              x={14}
              y={28}
              fontSize={16}
              fontWeight="600"
              textAnchor="middle"
              fill={PURE_WHITE}
            >
              {base}
            </SvgText>
          </G>
        ))}
      </G>
    ))}
    <SvgText {...label} x={176} y={208}>
      {CAPTION}
    </SvgText>
  </Svg>
);

const Pair = ({ x, y, name, colors }: { x: number; y: number; name: string; colors: string[] }) => (
  <G x={x} y={y}>
    <Rect x={-36} y={-8} width={72} height={88} rx={12} fill={PURE_WHITE} />
    {colors.map((color, index) => (
      <Rect key={index} x={-16 + index * 20} y={4} width={12} height={64} rx={6} fill={color} />
    ))}
    <SvgText {...label} y={98}>
      {name}
    </SvgText>
  </G>
);

/** A child's pair of chromosomes: one from each parent's pair. */
export const InheritancePicture = (size: Size) => (
  <Svg aria-hidden viewBox="0 0 320 294" {...size}>
    <Rect width={320} height={294} rx={12} fill={PAGE_GROUND} />
    <Path
      d="M84 128C84 168 124 150 148 180M236 128C236 168 196 150 172 180"
      fill="none"
      stroke={GREYISH}
      strokeWidth={2}
      strokeDasharray="5 5"
    />
    <Pair x={84} y={24} name="爸爸" colors={[CORNFLOWER_BLUE, LIGHT_BLUE]} />
    <Pair x={236} y={24} name="妈妈" colors={[ORANGEY_YELLOW, '#FFD98A']} />
    <Pair x={160} y={186} name="孩子" colors={[CORNFLOWER_BLUE, ORANGEY_YELLOW]} />
  </Svg>
);
