import { toSlices } from './RadioCanvasAndRareGeneEntrty';

const ratios = ['a', 'b', 'uncounted', 'c'].map((id) => ({
  id,
  name: id,
  ratio: id === 'uncounted' ? undefined : 30,
}));

test.each([
  ['b', ['#394a5f', '#FC7736', '#6e7f94'], [55, 60, 55]],
  ['none', ['#394a5f', '#6e7f94', '#7888a0'], [55, 55, 55]],
])('the slice of %s takes no colour from the others', (mine, colors, radii) => {
  const slices = toSlices(ratios, mine);
  expect(slices.map(({ color }) => color)).toEqual(colors);
  expect(slices.map(({ outerRadius }) => outerRadius)).toEqual(radii);
  expect(slices.map(({ start }) => start)).toEqual([0, 30, 60]);
});
