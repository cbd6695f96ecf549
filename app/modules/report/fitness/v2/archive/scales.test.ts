import { bmiScale, bodyFatScales, measureScale } from './scales';

test.each([
  [bmiScale, 45, 1],
  [bmiScale, 12, 0],
  [bmiScale, 26, 0.5],
  [bodyFatScales.male, 20, 10 / 35],
  [bodyFatScales.female, 20, 5 / 35],
])('a value fills its share of the scale and never leaves it', (scale, value, fill) => {
  const measured = measureScale(scale, value);
  expect(measured.fill).toBeCloseTo(fill);
  expect(measured.spans.reduce((sum, { length }) => sum + length, 0)).toBeCloseTo(1);
});
