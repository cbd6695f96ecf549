import { fireEvent, render, screen } from '@testing-library/react-native';
import type { OptionEntry } from '@/components/choices/optionEntry';
import { RadioGroup } from '@/components/choices/RadioGroup';
import { Checkbox } from './Checkbox';
import { ImagesCheckboxGroup } from './ImagesCheckboxGroup';

jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));

const list: OptionEntry[] = [
  { id: 'a', label: '咖啡', behavior: 0 },
  { id: 'b', label: '茶', behavior: 1 },
  { id: 'c', label: '其他', behavior: 2 },
  { id: 'd', label: '水' },
];
const press = (...labels: string[]) => {
  for (const label of labels) fireEvent.press(screen.getByText(label));
};
const getChecked = (role: 'radio' | 'checkbox') =>
  screen.getAllByRole(role).map((row) => row.props.accessibilityState?.checked);
const queryInput = () => screen.queryByPlaceholderText('请补充说明');

it('chooses plain values that are false or 0, and nothing by itself', () => {
  const onChange = jest.fn();
  const plain = [
    { label: '男', value: 1 },
    { label: '女', value: 0 },
    { label: '否', value: false },
    { label: '未填' },
  ];
  render(<RadioGroup type="noIdRadio" list={plain} onChange={onChange} />);
  expect(getChecked('radio')).toEqual([false, false, false, false]);
  press('女');
  expect(getChecked('radio')).toEqual([false, true, false, false]);
  press('否', '否');
  expect(getChecked('radio')).toEqual([false, false, true, false]);
  expect(onChange.mock.calls.map(([entry]) => entry)).toEqual([plain[1], plain[2], plain[2]]);
});

it('asks for words on one choice, and forgets them with it', () => {
  const supplementaryHandle = jest.fn();
  render(
    <RadioGroup
      list={list}
      defaultValue="c"
      onChange={jest.fn()}
      supplementaryHandle={supplementaryHandle}
    />,
  );
  const text = '乌'.repeat(80);
  fireEvent.changeText(queryInput()!, text);
  expect(supplementaryHandle.mock.calls).toEqual([[text]]);
  expect(queryInput()!.props.maxLength).toBe(80);
  screen.getByText('80/80');
  screen.getByText('不能超过 80 字');

  press('茶');
  expect(queryInput()).toBeNull();
  press('其他');
  expect(queryInput()!.props.value).toBe('');
});

it('keeps several choices in their order and within the limit', () => {
  const onChange = jest.fn();
  render(
    <Checkbox
      list={list}
      // As restored from a stored answer: other objects with the same ids.
      defaultValue={[{ id: 'c', behavior: 2 }]}
      multiChoiceLimit={2}
      onChange={onChange}
    />,
  );
  expect(queryInput()).not.toBeNull();
  press('水', '咖啡');
  expect(getChecked('checkbox')).toEqual([false, false, true, true]);
  press('水', '咖啡');
  expect(queryInput()).not.toBeNull();
  press('其他');
  expect(queryInput()).toBeNull();
  press('咖啡');
  const chosen = onChange.mock.calls.map(([entries]) => entries.map(({ id }: OptionEntry) => id));
  expect(chosen).toEqual([['c', 'd'], ['c'], ['c', 'a'], ['a'], []]);
});

it('chooses among pictures, with or without a name', () => {
  const onChange = jest.fn();
  const pictures = [
    { id: 'a', name: '蓝色', image: 'https://example.com/a.png' },
    { id: 'b', name: '', image: 'https://example.com/b.png' },
  ];
  render(<ImagesCheckboxGroup list={pictures} defaultValue={[{ id: 'a' }]} onChange={onChange} />);
  fireEvent.press(screen.getAllByRole('checkbox')[1]);
  press('蓝色');
  expect(getChecked('checkbox')).toEqual([false, true]);
  expect(onChange).toHaveBeenLastCalledWith([pictures[1]]);
});
