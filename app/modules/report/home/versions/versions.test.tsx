import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { alertService } from '@/core/overlays/alertService';
import { navigator } from '@/navigation/navigator';
import { Child36Version } from './Child36Version';
import { Sports18Version } from './Sports18Version';

jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));
const push = jest.spyOn(navigator, 'push').mockImplementation(() => {});
const alert = jest.spyOn(alertService, 'alert').mockImplementation(() => {});

const press = (name: string) => {
  push.mockClear();
  fireEvent.press(screen.getByText(name));
  return push.mock.lastCall;
};

it('leads from an overview to the lists and items of a module', () => {
  const sports = ['a', 'b', 'c', 'd', 'e', 'f'].map((name, value) => ({ name, value }));
  render(
    <Child36Version
      data={{
        sport: { total: 9, list: sports },
        nutrition: { total: 8, list: [{ id: 'n1', name: '钙', value: 1 }] },
        trait: { total: 7, list: [{ id: 't1', name: '酒窝', value: '没有', rareGeneStar: 2 }] },
      }}
    />,
  );
  expect(press('查看全部9项')?.[0]).toBe('report/fitness/list');
  expect(press('查看全部8项')?.[0]).toBe('report/nutrition/list');
  expect(press('查看全部7项')).toEqual(['report/trait/list', { entryId: 'all' }]);
  expect(press('钙需求量')).toEqual([{ id: 'NUTRITION_DETAIL', passProps: { entryId: 'n1' } }]);
  expect(press('酒窝')).toEqual([{ id: 'PHYSIQUE_DETAIL', passProps: { entryId: 't1' } }]);
  expect(screen.getByText('高')).toBeTruthy();
  expect(screen.getByLabelText('稀有基因')).toBeTruthy();

  const colorOf = (value: string) =>
    StyleSheet.flatten(screen.getByText(value).parent?.parent?.props.style).backgroundColor;
  expect(new Set(['0', '1', '2', '3'].map(colorOf)).size).toBe(4);
  expect([colorOf('4'), colorOf('5')]).toEqual([colorOf('0'), colorOf('0')]);
});

it.each([
  [{}],
  [{ sport: {}, nutrition: { total: 0, list: [{ id: '1', name: '钙' }] }, trait: {} }],
  [{ sport: { list: [{ name: '耐力', value: 1 }] } }],
])('leaves out what there is nothing of: %j', (data) => {
  render(<Child36Version data={data} />);
  expect(screen.queryAllByRole('button')).toHaveLength(0);
});

it('opens a risk unless it is being tested again', () => {
  const risk = (id: string, more: object) => ({
    id,
    name: id,
    mutationPointResult: '有位点',
    ...more,
  });
  render(
    <Sports18Version
      data={{
        disease: [
          risk('a', { undetected: 1, riskGrade: 3 }),
          risk('b', { undetected: -1, riskGrade: 1, mutationAdvice: '略高' }),
        ],
      }}
    />,
  );
  expect(screen.getAllByTestId('raised')).toHaveLength(1);
  expect(press('项目补测中')).toBeUndefined();
  expect(alert).toHaveBeenCalledTimes(1);
  expect(press('有位点，略高')).toEqual(['report/disease/detail', { entryId: 'b' }]);
});
