import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getResearchGlobalSearchApi, getSearchFromModuleApi } from '../api/healthRecords';
import { ResearchSearch } from './ResearchSearch';

jest.mock('@/components/IconFont', () => ({ IconFont: () => null }));
jest.mock('../api/healthRecords');
const search = jest.mocked(getResearchGlobalSearchApi);
const searchMore = jest.mocked(getSearchFromModuleApi);

const hit = (id: string) => ({
  id,
  module: 'PHENOME_DISCOVERY' as const,
  highlightTitle: `<light>${id}</light>`,
});
const reply = (...ids: string[]): any => ({
  data: { questionnaireGroup: [], phenomeDiscovery: ids.map(hit), prototype: [] },
});

const type = (text: string) =>
  act(async () => fireEvent.changeText(screen.getByPlaceholderText('搜索你感兴趣的研究'), text));
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
  render(<ResearchSearch />);
});
afterEach(() => jest.useRealTimers());

test('while the user types, only the results for the last text show', async () => {
  let answerFirst = (_reply: any) => {};
  search.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  search.mockResolvedValue(reply('梦'));
  await type('睡');
  await type('睡眠');
  await type(' 睡梦 ');
  expect(search.mock.calls).toEqual([[0, 3, '睡']]);
  await wait(1000);
  expect(search.mock.calls.slice(1)).toEqual([[0, 3, '睡梦']]);
  await act(async () => answerFirst(reply('睡')));
  screen.getByText('梦');
  expect(screen.queryByText('睡')).toBeNull();
});

test('a page that fails can be asked for again, and what comes twice shows once', async () => {
  search.mockResolvedValue(reply('a', 'b', 'c'));
  await type('x');
  searchMore.mockRejectedValueOnce({ errorCode: 1 });
  await act(async () => fireEvent.press(screen.getByText('查看更多')));
  searchMore.mockResolvedValue({ data: { list: [hit('c'), hit('d')] } } as any);
  await act(async () => fireEvent.press(screen.getByText('查看更多')));
  expect(searchMore.mock.calls.map(([page]) => page)).toEqual([1, 1]);
  expect(screen.getAllByText('c')).toHaveLength(1);
  screen.getByText('d');
  expect(screen.queryByText('查看更多')).toBeNull();
});

test('a failed search doesn’t look like one without results', async () => {
  search.mockRejectedValueOnce({ errorCode: 5000 });
  await type('x');
  expect(screen.queryByText('未找到相关内容')).toBeNull();
  search.mockResolvedValue(reply());
  await act(async () => fireEvent.press(screen.getByText('重新加载')));
  screen.getByText('未找到相关内容');
});
