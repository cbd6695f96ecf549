import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

const confetti: [x: number, y: number, color: string][] = [
  [62, 70, '#ffd166'],
  [98, 34, '#fff'],
  [126, 92, '#ff8fa3'],
  [262, 40, '#ffd166'],
  [296, 84, '#fff'],
  [326, 52, '#ff8fa3'],
];

/** An open present with a coupon in it. */
export const GiftBox = ({ width }: { width: number }) => (
  <Svg
    aria-hidden
    width={width}
    height={Math.round((width * 220) / 390)}
    viewBox="0 0 390 220"
    preserveAspectRatio="none"
  >
    {confetti.map(([x, y, color]) => (
      <Circle key={x} cx={x} cy={y} r={5} fill={color} />
    ))}
    <Path d="M0 196Q195 166 390 196V220H0Z" fill="#fff" />
    <G transform="rotate(-8 195 80)">
      <Path
        d="M138 28h114a8 8 0 0 1 8 8v20a10 10 0 0 0 0 20v44H130V76a10 10 0 0 0 0-20V36a8 8 0 0 1 8-8Z"
        fill="#fff"
      />
      <Path
        d="M168 48l14 20 14-20M182 68v26M170 70h24M170 81h24"
        stroke="#ff6b6b"
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
      <Rect x={210} y={56} width={34} height={7} rx={3.5} fill="#b8d8ff" />
      <Rect x={210} y={72} width={24} height={7} rx={3.5} fill="#b8d8ff" />
    </G>
    <Path d="M118 112h154v84a10 10 0 0 1-10 10H128a10 10 0 0 1-10-10Z" fill="#ffb703" />
    <Path d="M118 112h154v14H118Z" fill="#e59a00" />
    <Rect x={183} y={112} width={24} height={94} fill="#ff6b6b" />
    <Path d="M118 112l-26 22 30 8Z" fill="#ffcb47" />
    <Path d="M272 112l26 22-30 8Z" fill="#ffcb47" />
  </Svg>
);
