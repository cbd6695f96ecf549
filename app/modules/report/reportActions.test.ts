import { fetchSceneData } from './reportActions';

it('finds a scene by barcode and item', () => {
  expect(fetchSceneData({ 'A1-7': { name: 'x' } }, 'A1', 7)).toEqual({ name: 'x' });
  expect(fetchSceneData({}, 'A1', 7)).toEqual({});
});
