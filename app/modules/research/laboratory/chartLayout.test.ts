import { getDistributionColors, getResultColors, layOutBins } from './chartLayout';

test.each([
  { ratios: [5, 60, 35], person: 1, widths: [18, 198.95, 116.05], position: 115.47 },
  { ratios: [3, 3, 94], person: 2, widths: [18, 18, 297], position: 183.5 },
  { ratios: [6, 94], person: 0, widths: [18, 316], position: 6 },
  { ratios: [2, 3], person: 1, widths: [18, 18], position: 25 },
])('groups of $ratios percent', ({ ratios, person, widths, position }) => {
  const layout = layOutBins(ratios, person, 375);
  expect(layout.position).toBeCloseTo(position, 1);
  for (const [index, width] of widths.entries()) expect(layout.widths[index]).toBeCloseTo(width, 1);
});

test('every group has a colour, however many there are', () => {
  expect(getResultColors(1)).toEqual(['#007aff']);
  expect(getResultColors(12).slice(-3)).toEqual(['#007aff', '#007aff', '#007aff']);
  expect(getDistributionColors(6).slice(-2)).toEqual(['#FF945C', '#FF945C']);
});
