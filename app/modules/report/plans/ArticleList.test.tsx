import { act, render, screen } from '@testing-library/react-native';
import { fakeService } from '@/core/requests/fakeService';
import { ArticleList } from './ArticleList';

const service = fakeService();

test('the first articles stay when the next fail, which are asked for again', async () => {
  const all = Array.from({ length: 7 }, (_, index) => ({
    id: `${index}`,
    title: `第 ${index} 篇`,
  }));
  const failing = [1];
  service.answer = ({ url }) => {
    const page = Number(url.searchParams.get('page'));
    if (failing[0] === page) return { body: { code: failing.shift() && 5000 } };
    return { body: { code: 0, data: { list: all.slice(page * 5, page * 5 + 5) } } };
  };
  render(<ArticleList type="skin_care" title="护肤小秘籍" />);
  await screen.findByText('第 6 篇');
  await act(async () => {});
  expect(service.requests.map(({ url }) => url.searchParams.get('page'))).toEqual(['0', '1', '1']);
  expect(screen.getAllByText(/第 \d 篇/)).toHaveLength(7);
});

test('a service that sends the same page again is not asked without end', async () => {
  const list = Array.from({ length: 5 }, (_, index) => ({
    id: `${index}`,
    title: `第 ${index} 篇`,
  }));
  service.answer = () => ({ body: { code: 0, data: { list } } });
  const before = service.requests.length;
  render(<ArticleList type="skin_care" title="护肤小秘籍" />);
  await screen.findByText('第 4 篇');
  for (let turn = 0; turn < 20; turn += 1) await act(async () => {});
  expect(service.requests.length - before).toBe(4);
});
