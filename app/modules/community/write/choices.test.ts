import { type ChosenFamily, mergeFamilies } from './chosenFamily';
import { readModules } from './SelectAskModule';

jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));

const family = (id: string, marks: Partial<ChosenFamily> = {}) => ({ id, title: id, ...marks });

test('families chosen before stay chosen, and the fixed one comes first', () => {
  const own = [family('a'), family('b'), family('c')];
  const chosen = [
    family('gone', { isSelected: true }),
    family('b', { isSelected: true }),
    family('c', { disable: true }),
  ];
  expect(mergeFamilies(own, chosen)).toEqual([
    family('c', { isSelected: true, disable: true }),
    family('a'),
    family('b', { isSelected: true }),
    family('gone', { isSelected: true }),
  ]);
});

test('hot tags are gathered, each with its own module', () => {
  const tags = [
    { tag: 't1', tagName: '一', hot: 1 },
    { tag: 't2', tagName: '二' },
  ];
  const modules = readModules(
    JSON.stringify([{ category: 'x', categoryName: 'X', tags }, { category: 'y' }]),
  );
  expect(modules.map(({ category, tags: own }) => [category, own.map(({ tag }) => tag)])).toEqual([
    ['hot', ['t1']],
    ['x', ['t1', 't2']],
    ['y', []],
  ]);
  expect(modules[0].tags[0].parentModule).toBe('x');
  for (const content of ['', '{}', undefined]) expect(() => readModules(content)).toThrow();
});
