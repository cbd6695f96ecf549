export interface Scale {
  min: number;
  spans: [upTo: number, name: string][];
}

export const bmiScale: Scale = {
  min: 12,
  spans: [
    [18.5, '偏瘦'],
    [24, '正常'],
    [28, '超重'],
    [40, '肥胖'],
  ],
};

export const bodyFatScales: Record<'male' | 'female', Scale> = {
  male: {
    min: 10,
    spans: [
      [14, '瘦'],
      [18, '理想'],
      [25, '正常'],
      [45, '肥胖'],
    ],
  },
  female: {
    min: 15,
    spans: [
      [21, '瘦'],
      [25, '理想'],
      [31, '正常'],
      [50, '肥胖'],
    ],
  },
};

/** Where a value stands on a scale, and how long each span is: shares of the whole. */
export const measureScale = ({ min, spans }: Scale, value: number) => {
  const max = spans[spans.length - 1][0];
  const share = (length: number) => length / (max - min);
  return {
    fill: share(Math.min(Math.max(value, min), max) - min),
    spans: spans.map(([upTo, name], index) => ({
      upTo,
      name,
      length: share(upTo - (index ? spans[index - 1][0] : min)),
    })),
  };
};
