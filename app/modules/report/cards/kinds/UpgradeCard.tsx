import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import {
  CORNFLOWER_BLUE,
  DARK_GRAY_BLUE,
  DEEP_LILAC,
  ORANGEY_YELLOW,
  PURE_WHITE,
} from '@/components/tokens';
import { CardBody, Description, headerSize } from './CardBody';

/** Cards face down, the first of them under lock. */
const LockPicture = () => (
  <Svg aria-hidden {...headerSize} viewBox="0 0 375 244">
    <Circle cx={187} cy={116} r={96} fill={PURE_WHITE} opacity={0.05} />
    <Circle cx={187} cy={116} r={68} fill={PURE_WHITE} opacity={0.05} />
    <G transform="rotate(-13 187 230)">
      <Rect x={133} y={52} width={84} height={122} rx={12} fill={DEEP_LILAC} />
    </G>
    <G transform="rotate(13 187 230)">
      <Rect x={157} y={52} width={84} height={122} rx={12} fill={CORNFLOWER_BLUE} />
    </G>
    <Rect x={143} y={46} width={88} height={130} rx={12} fill={PURE_WHITE} />
    <Rect x={150} y={53} width={74} height={116} rx={7} fill="#e5f1ff" />
    <Path d="M172 110V97a15 15 0 0 1 30 0v13" fill="none" stroke={DARK_GRAY_BLUE} strokeWidth={7} />
    <Rect x={164} y={106} width={46} height={36} rx={8} fill={ORANGEY_YELLOW} />
    <Circle cx={187} cy={121} r={4.5} fill={DARK_GRAY_BLUE} />
    <Path d="M187 122v9" stroke={DARK_GRAY_BLUE} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);

/** Tells what a wider test would find. */
export const UpgradeCard = ({ title, description }: { title?: string; description?: string }) => (
  <CardBody header={<LockPicture />} title={title}>
    <Description>{description}</Description>
  </CardBody>
);
