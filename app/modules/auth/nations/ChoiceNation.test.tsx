import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { ChoiceNation } from './ChoiceNation';
import { nations } from './nations';

const pop = jest.spyOn(navigator, 'pop').mockImplementation(() => {});
const choose = jest.fn();

const search = (text: string) => {
  fireEvent(screen.getAllByPlaceholderText('搜索').at(-1)!, 'focus');
  fireEvent.changeText(screen.getAllByPlaceholderText('搜索').at(-1)!, text);
};

test('the table has every row once', () => {
  expect(new Set(nations.map(({ ios2 }) => ios2)).size).toBe(227);
  expect(nations.filter(({ name, code }) => !name || !code)).toEqual([]);
  expect(nations.find(({ ios2 }) => ios2 === 'CN')).toEqual({
    name: '中国',
    icon: '🇨🇳',
    ios2: 'CN',
    code: 86,
    py: 'Z',
  });
});

test.each([
  ['中国', ['中国', '中国澳门', '中国台湾', '中国香港']],
  [' 86 ', ['基里巴斯', '圣基茨和尼维斯', '斯洛文尼亚', '特立尼达和多巴哥', '中国', '中国台湾']],
  ['+86', []],
])('a search for "%s" finds names and codes', (text, names) => {
  render(<ChoiceNation changeNationCode={choose} />);
  const before = screen.getAllByRole('button').length;
  search(text);
  const found = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(found.slice(before + 1).map((label) => label.split(' ')[0])).toEqual(names);
});

test('a choice in the search goes to the opener and closes the screen', () => {
  render(<ChoiceNation changeNationCode={choose} />);
  search('多明尼加');
  act(() => fireEvent.press(screen.getByLabelText('多明尼加共和国 +1809')));
  expect(choose.mock.calls).toEqual([[1809]]);
  expect(pop).toHaveBeenCalledTimes(1);
});
