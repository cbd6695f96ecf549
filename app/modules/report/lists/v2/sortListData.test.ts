import { sortCarriers, sortListData } from './sortListData';

const item = (id: string, more: object = {}) => ({ id, name: id, ...more });
const locked = { productStatus: 1 };
const retested = { undetected: 1 };

const read = (sections: { title: string; data: { id: string }[] }[]) =>
  sections.map(({ title, data }) => `${title} ${data.map(({ id }) => id).join('')}`);

test.each([
  [
    [item('A'), item('B', locked), item('C', retested), item('D')],
    ['检测项目 ADB', '补测中 C'],
  ],
  [[item('A', { ...locked, ...retested })], ['检测项目 A']],
  [[], []],
])('items are sorted by what can be read of them', (list, sections) => {
  expect(read(sortListData(list))).toEqual(sections);
});

test('carriers are sorted by what was found', () => {
  const found = { result: 1 };
  const list = [
    item('A', { ...locked, ...found }),
    item('B'),
    item('C', { ...retested, ...found }),
    item('D', found),
  ];
  expect(read(sortCarriers(list))).toEqual([
    '检测到变异 D',
    '未检测到变异 B',
    '补测中 C',
    '检测项目 A',
  ]);
  expect(read(sortCarriers([item('A', { result: '' })]))).toEqual(['未检测到变异 A']);
});
