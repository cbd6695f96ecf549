import { Circle, G, Path, Rect } from 'react-native-svg';
import {
  CORNFLOWER_BLUE,
  GREYISH,
  LIGHT_BLUE,
  LIGHT_OLIVE_GREEN,
  ORANGEY_YELLOW,
  ORANGISH,
  PURE_WHITE,
} from '@/components/tokens';
import { Arrow, Drawing, DrawnText } from './parts';

/** Genes, surroundings and habits overlap. */
export const Causes = () => (
  <Drawing>
    {[
      { x: 112, y: 58, color: LIGHT_BLUE },
      { x: 188, y: 58, color: LIGHT_OLIVE_GREEN },
      { x: 150, y: 98, color: ORANGEY_YELLOW },
    ].map(({ x, y, color }) => (
      <Circle key={color} cx={x} cy={y} r={44} fill={color} fillOpacity={0.55} />
    ))}
    <DrawnText x={98} y={52}>
      基因
    </DrawnText>
    <DrawnText x={202} y={52}>
      环境
    </DrawnText>
    <DrawnText x={150} y={122}>
      生活习惯
    </DrawnText>
    <DrawnText x={150} y={78} fontWeight="600">
      患病风险
    </DrawnText>
  </Drawing>
);

/** Two people’s letters, which differ in one place. */
export const OneLetter = () => (
  <Drawing>
    <Rect x={155} y={18} width={32} height={100} rx={8} fill={ORANGEY_YELLOW} fillOpacity={0.3} />
    {['ATGCCTA', 'ATGTCTA'].map((letters, row) => (
      <G key={letters}>
        <DrawnText x={28} y={48 + row * 46}>
          {'甲乙'[row]}
        </DrawnText>
        {[...letters].map((letter, index) => (
          <G key={index}>
            <Rect
              x={50 + index * 36}
              y={28 + row * 46}
              width={26}
              height={30}
              rx={6}
              fill={index === 3 ? ORANGISH : LIGHT_BLUE}
            />
            <DrawnText x={63 + index * 36} y={48 + row * 46} fontSize={15} fill={PURE_WHITE}>
              {letter}
            </DrawnText>
          </G>
        ))}
      </G>
    ))}
    <DrawnText x={171} y={136}>
      SNP 位点
    </DrawnText>
  </Drawing>
);

/** A person's risk on a scale on which 1 is the average. */
export const Multiple = () => (
  <Drawing>
    <Rect x={30} y={78} width={240} height={10} rx={5} fill={PURE_WHITE} />
    <Rect x={30} y={78} width={150} height={10} rx={5} fill={LIGHT_BLUE} />
    <Path d="M110 70v26" stroke={GREYISH} strokeWidth={2.5} strokeLinecap="round" />
    <DrawnText x={110} y={116}>
      平均水平 1 倍
    </DrawnText>
    <Circle cx={180} cy={83} r={10} fill={CORNFLOWER_BLUE} stroke={PURE_WHITE} strokeWidth={3} />
    <DrawnText x={180} y={58} fontSize={18} fontWeight="600">
      1.60 倍
    </DrawnText>
    <DrawnText x={180} y={36}>
      你的遗传风险
    </DrawnText>
  </Drawing>
);

/** Eleven of a hundred. */
export const Prevalence = () => (
  <Drawing>
    {Array.from({ length: 100 }, (_, index) => (
      <Circle
        key={index}
        cx={24 + (index % 20) * 13.3}
        cy={26 + Math.floor(index / 20) * 17}
        r={4.6}
        fill={index < 11 ? ORANGISH : PURE_WHITE}
      />
    ))}
    <DrawnText x={150} y={130}>
      平均患病率 11%：100 个人中约有 11 个
    </DrawnText>
  </Drawing>
);

/** How much of a disease is inherited: much of one, little of another. */
export const Heritability = () => (
  <Drawing>
    {[
      ['遗传度高', 0.8],
      ['遗传度低', 0.25],
    ].map(([name, share], index) => (
      <G key={name}>
        <DrawnText x={20} y={36 + index * 44} textAnchor="start">
          {name}
        </DrawnText>
        <Rect x={80} y={24 + index * 44} width={196} height={18} rx={9} fill={ORANGEY_YELLOW} />
        <Rect
          x={80}
          y={24 + index * 44}
          width={196 * Number(share)}
          height={18}
          rx={9}
          fill={LIGHT_BLUE}
        />
      </G>
    ))}
    <Circle cx={102} cy={121} r={5} fill={LIGHT_BLUE} />
    <DrawnText x={112} y={125} textAnchor="start">
      遗传
    </DrawnText>
    <Circle cx={162} cy={121} r={5} fill={ORANGEY_YELLOW} />
    <DrawnText x={172} y={125} textAnchor="start">
      环境和习惯
    </DrawnText>
  </Drawing>
);

/** Good habits bring a raised risk down. */
export const Prevention = () => (
  <Drawing>
    {[
      { x: 52, height: 84, name: '遗传风险偏高', color: ORANGISH },
      { x: 212, height: 42, name: '养成好习惯后', color: LIGHT_OLIVE_GREEN },
    ].map(({ x, height, name, color }) => (
      <G key={name}>
        <Rect x={x} y={116 - height} width={36} height={height} rx={6} fill={color} />
        <DrawnText x={x + 18} y={136}>
          {name}
        </DrawnText>
      </G>
    ))}
    <Arrow d="M104 40c34 0 62 8 92 30m-3-11 3 11-11 1" color={LIGHT_OLIVE_GREEN} />
    {['运动', '饮食', '体检'].map((name, index) => (
      <G key={name}>
        <Rect x={106 + index * 32} y={84} width={28} height={20} rx={10} fill={PURE_WHITE} />
        <DrawnText x={120 + index * 32} y={98} fontSize={11}>
          {name}
        </DrawnText>
      </G>
    ))}
  </Drawing>
);
