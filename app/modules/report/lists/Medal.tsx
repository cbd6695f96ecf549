import { Circle, Path, Svg } from 'react-native-svg';
import {
  CORAL,
  GREYISH,
  ORANGEY_YELLOW,
  PINKISH_GREY,
  PURE_WHITE,
  tint,
} from '@/components/tokens';

const star = 'm16 9 2.2 4.5 4.9.7-3.5 3.4.8 4.9L16 20.2l-4.4 2.3.8-4.9-3.5-3.4 4.9-.7Z';

/** The medal for a rare gene; grey when the person hasn't won it. */
export const Medal = ({ size, isWon = true }: { size: number; isWon?: boolean }) => {
  const disc = isWon ? ORANGEY_YELLOW : PINKISH_GREY;
  return (
    <Svg aria-hidden width={size} height={(size * 5) / 4} viewBox="0 0 32 40">
      <Path d="M7 22v17l9-5 9 5V22Z" fill={isWon ? CORAL : GREYISH} />
      <Circle cx={16} cy={16} r={15.5} fill={disc} />
      <Circle cx={16} cy={16} r={11.5} fill={tint(disc, 0.5)} />
      <Path d={star} fill={PURE_WHITE} stroke={disc} strokeWidth={0.8} strokeLinejoin="round" />
    </Svg>
  );
};
