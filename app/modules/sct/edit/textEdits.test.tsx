import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { checkHasSensitiveWord } from '@/core/api/content';
import { updateSctInfo } from '@/core/api/persons';
import { toastService } from '@/core/overlays/toastService';
import { ChangeSctName as ChangeFamilySong } from './ChangeFamilySong';
import { ChangeSctSurname } from './ChangeSurname';

jest.mock('@/core/api/persons');
jest.mock('@/core/api/content');
jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));
const toast = jest.spyOn(toastService, 'show').mockReturnValue();
const check = jest.mocked(checkHasSensitiveWord);
const save = jest.mocked(updateSctInfo);

beforeEach(() => {
  jest.clearAllMocks();
  check.mockResolvedValue({ code: 0, data: { success: true } });
  save.mockResolvedValue({ code: 0, data: null });
});

const canSubmit = () =>
  !screen.getByRole('button', { name: '完成' }).props.accessibilityState?.disabled;
const submit = (presses = 1) =>
  act(async () => {
    for (let press = 0; press < presses; press += 1) fireEvent.press(screen.getByText('完成'));
  });

test('a surname is checked while it is typed and by the service', async () => {
  render(<ChangeSctSurname personId="p" sctSurname="林" />);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('姓氏'), text);
  expect(canSubmit()).toBe(false);
  for (const [text, isFine, error] of [
    ['一二三四五六', true],
    ['一二三四五六七', false, '输入的姓氏过长，请重新填写'],
    ['abcdefghijkl', true],
    ['abcdefghijklm', false, '输入的姓氏过长，请重新填写'],
    ['林🌲', false, '暂不支持 emoji， 请重新填写'],
    ['一二三四五六🌲', false, '输入的姓氏过长，请重新填写'],
    ['林', false],
  ] as const) {
    type(text);
    expect([text, canSubmit()]).toEqual([text, isFine]);
    if (error) screen.getByText(error);
  }

  type(' ');
  await submit();
  screen.getByText('没有输入姓氏，请重新填写');
  expect(check).not.toHaveBeenCalled();

  check.mockResolvedValueOnce({ code: 0, data: { success: false } });
  type('坏');
  await submit();
  screen.getByText('包含敏感词汇，请重新填写');
  expect(save).not.toHaveBeenCalled();

  check.mockRejectedValueOnce({ errorCode: 100000 });
  type(' 陈 ');
  await submit(2);
  expect(save.mock.calls).toEqual([['p', { surname: '陈' }]]);
  expect(toast.mock.calls).toEqual([[{ type: 'success', message: '保存成功' }]]);
});

test.each([
  ['', '文', false],
  ['', '文章', true],
  ['文章', '', true],
  ['文章', ' ', true],
  ['文章', '文', false],
])('a poem %j may become %j: %s', (familySong, text, isFine) => {
  render(<ChangeFamilySong personId="p" familySong={familySong} />);
  fireEvent.changeText(screen.getByLabelText('字辈歌'), text);
  expect(canSubmit()).toBe(isFine);
});
