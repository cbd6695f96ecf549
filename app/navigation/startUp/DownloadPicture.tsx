import { Circle, Defs, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

/** A package on its way down into a phone. */
export const DownloadPicture = () => (
  <Svg aria-hidden width={120} height={120} viewBox="0 0 120 120">
    <Defs>
      <LinearGradient id="download" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#FF5252" />
        <Stop offset="1" stopColor="#3D5AFE" />
      </LinearGradient>
    </Defs>
    <Circle cx={60} cy={60} r={58} fill="#f1f4ff" />
    <Rect
      x={36}
      y={20}
      width={48}
      height={80}
      rx={9}
      fill="#fff"
      stroke="url(#download)"
      strokeWidth={3}
    />
    <Path d="M54 28h12" stroke="#c5cdf5" strokeWidth={3} strokeLinecap="round" />
    <Path
      d="M60 40v26m-11-10 11 11 11-11M48 78h24"
      fill="none"
      stroke="url(#download)"
      strokeWidth={4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
