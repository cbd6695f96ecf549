import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fakeService } from '@/core/requests/fakeService';
import { ArticleList } from './ArticleList';

const service = fakeService();

const articles = (count: number, first = 0) =>
  Array.from({ length: count }, (_, index) => ({
    id: `${first + index}`,
    title: `第 ${first + index} 篇`,
  }));

test('the first articles stay when the next fail, and older ones follow though as many new ones have come', async () => {
  let all = articles(7);
  let isFailing = true;
  service.answer = ({ url }) => {
    const page = Number(url.searchParams.get('page'));
    if (page && isFailing) return { body: { code: 5000 } };
    return { body: { code: 0, data: { list: all.slice(page * 5, page * 5 + 5) } } };
  };
  render(<ArticleList type="skin_care" title="护肤小秘籍" />);
  const retry = await screen.findByText('加载失败，点击重试');
  screen.getByText('第 4 篇');
  isFailing = false;
  all = [...articles(5, 10), ...all];
  fireEvent.press(retry);
  await screen.findByText('第 6 篇');
  expect(screen.getAllByText(/第 \d 篇/)).toHaveLength(7);
});

test('a service that sends the same page again is not asked without end', async () => {
  service.answer = () => ({ body: { code: 0, data: { list: articles(5) } } });
  const before = service.requests.length;
  render(<ArticleList type="skin_care" title="护肤小秘籍" />);
  await screen.findByText('第 4 篇');
  for (let turn = 0; turn < 20; turn += 1) await act(async () => {});
  expect(service.requests.length - before).toBe(3);
});
