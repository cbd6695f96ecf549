import { Circle, Svg } from 'react-native-svg';

interface Props {
  /** From the top on, clockwise. */
  slices: { value: number; color: string }[];
  size: number;
  innerRadius: number;
  /** Between neighbours, in radians. */
  gap?: number;
}

/** A ring of slices, each a dash of a broad circle. */
export const Donut = ({ slices, size, innerRadius, gap = 0 }: Props) => {
  const middle = size / 2;
  const radius = (innerRadius + middle) / 2;
  const round = 2 * Math.PI * radius;
  const total = slices.reduce((sum, { value }) => sum + value, 0) || 1;
  let start = 0;
  return (
    <Svg aria-hidden width={size} height={size}>
      {slices.map(({ value, color }, index) => {
        const turn = (start / total) * 360 - 90;
        start += value;
        return (
          <Circle
            key={index}
            cx={middle}
            cy={middle}
            r={radius}
            fill="none"
            stroke={color}
            strokeWidth={middle - innerRadius}
            strokeDasharray={[Math.max(0, (value / total) * round - gap * radius), round]}
            transform={`rotate(${turn} ${middle} ${middle})`}
          />
        );
      })}
    </Svg>
  );
};
