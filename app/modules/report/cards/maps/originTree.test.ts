import { chooseOriginMap, getMapList, type NationOrigin } from './originTree';

const node = (id: string, percentage = 0, ...list: NationOrigin[]): NationOrigin => ({
  id,
  name: id,
  percentage,
  ...(list.length && { list }),
});
const [x, y, z] = ['X', 'Y', 'Z'].map((id) => node(id));

it.each<[string, NationOrigin[], 'china' | 'world', string]>([
  ['other origins count', [node('A1', 0, x, y), node('B2c', 3)], 'china', 'X Y'],
  ['no ancestors from China', [node('A1', 0, x), node('A5')], 'world', 'A1 A5'],
  ['no origin of China', [node('A0', 9, x, y), z], 'world', 'X Y Z'],
  [
    'only the last other origin counts',
    [node('A1', 0, x), node('A5'), node('B2c', 2)],
    'china',
    'X',
  ],
  ['not the first', [node('A1', 0, x), node('A5', 4), node('B2c')], 'world', 'A1 A5 B2c'],
  ['other origins without China', [node('B2c', 5)], 'world', 'B2c'],
  ['China within a group', [node('G', 9, node('A1', 9, x))], 'china', 'X'],
  [
    'other origins within a group',
    [node('A1', 0, x), node('G', 9, node('A5', 9))],
    'world',
    'A1 G',
  ],
])('%s', (_, list, map, names) => {
  const { isChina, origins } = chooseOriginMap(list);
  expect([isChina ? 'china' : 'world', origins.map(({ id }) => id).join(' ')]).toEqual([
    map,
    names,
  ]);
});

it('lists the origins without their groups', () => {
  const tree = [node('G', 0, x, node('H', 0, y)), { ...node('E'), list: [] }, z];
  expect(getMapList(tree)).toEqual([x, y, z]);
  expect(getMapList(undefined)).toBe(false);
});
