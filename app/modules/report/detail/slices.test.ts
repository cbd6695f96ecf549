import { toSlices } from './RadioCanvasAndRareGeneEntrty';

const ratios = Object.entries({ a: 30, b: '30', uncounted: undefined, c: 30 }).map(
  ([id, ratio]) => ({ id, name: id, ratio: ratio as number | undefined }),
);

test.each([
  ['b', ['#394a5f', '#FC7736', '#6e7f94'], [55, 60, 55]],
  ['none', ['#394a5f', '#6e7f94', '#7888a0'], [55, 55, 55]],
])('the slice of %s takes no colour from the others', (mine, colors, radii) => {
  const slices = toSlices(ratios, mine);
  expect(slices.map(({ color }) => color)).toEqual(colors);
  expect(slices.map(({ outerRadius }) => outerRadius)).toEqual(radii);
  expect(slices.map(({ start }) => start)).toEqual([0, 30, 60]);
});
