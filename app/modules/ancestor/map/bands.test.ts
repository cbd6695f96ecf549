import { bandShares } from './bands';

const colors = ['a', 'b', 'c', 'd', 'e'];

test.each([
  ['even steps', [0.5, 0.3, 0.1, 0], [5, 3, 1, -1]],
  ['a limit belongs to the upper band', [0.5, 0.42, 0.18, 0.1], [5, 5, 2, 1]],
  ['one province alone', [0.2, 0, 0], [5, -1, -1]],
  ['nobody anywhere', [0, 0], [-1, -1]],
  ['none', [], []],
  ['the ends, though their limits are rounded inwards', [0.123449, 0.05, 0.010049], [5, 2, 1]],
])('shares are banded: %s', (_, ratios, gradations) => {
  const { colorGradationList, provinceDistributionList } = bandShares(
    ratios.map((ratio, index) => ({ province: `${index}`, ratio })),
    colors,
  );
  expect(provinceDistributionList.map((row) => row.provinceGradation)).toEqual(gradations);
  expect(colorGradationList.map(({ color }) => color)).toEqual(colors);
});
