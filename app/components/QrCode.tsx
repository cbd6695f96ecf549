import { create } from 'qrcode/lib/core/qrcode';
import { useMemo } from 'react';
import { Path, Rect, Svg } from 'react-native-svg';
import { PURE_WHITE } from './tokens';

interface Props {
  value: string;
  size: number;
  color?: string;
  backgroundColor?: string;
  /** The margin, as part of the size. */
  quietZone?: number;
  /** How much of it may be damaged. */
  ecl?: 'L' | 'M';
}

/**
 * Fixed, because finding the best of the eight masks takes longer than all the rest. For the app's
 * links and texts this one is nearly as good.
 */
const maskPattern = 2;

const draw = (value: string, errorCorrectionLevel: string) => {
  const { data, size } = create([{ data: value, mode: 'byte' }], {
    errorCorrectionLevel,
    maskPattern,
  }).modules;
  let lines = '';
  for (let start = 0; start < data.length; start += 1) {
    let end = start;
    const rowEnd = start - (start % size) + size;
    while (end < rowEnd && data[end]) end += 1;
    if (end === start) continue;
    lines += `M${start % size} ${Math.floor(start / size) + 0.5}h${end - start}`;
    start = end - 1;
  }
  return { lines, count: size };
};

export const QrCode = ({
  value,
  size,
  color = 'black',
  backgroundColor = PURE_WHITE,
  quietZone = 0,
  ecl = 'M',
}: Props) => {
  const { lines, count } = useMemo(() => draw(value, ecl), [value, ecl]);
  const margin = (quietZone * count) / size;
  const all = count + 2 * margin;
  return (
    <Svg width={size} height={size} viewBox={`${-margin} ${-margin} ${all} ${all}`}>
      <Rect x={-margin} y={-margin} width={all} height={all} fill={backgroundColor} />
      <Path d={lines} stroke={color} strokeWidth={1} />
    </Svg>
  );
};
