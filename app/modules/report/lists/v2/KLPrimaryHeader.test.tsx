import { render, screen } from '@testing-library/react-native';
import { KLPrimaryHeader } from './KLPrimaryHeader';

const title = (content: string) => ({ type: 'title', params: { content } }) as const;

test('a text on the left is the title; a side that begins with "none" is empty', () => {
  render(
    <KLPrimaryHeader left="遗传风险" right={{ type: 'textButton', params: { text: '编辑' } }} />,
  );
  expect(screen.getByRole('header')).toHaveTextContent('遗传风险');
  expect(screen.getByText('编辑')).toBeTruthy();

  render(<KLPrimaryHeader left={[{ type: 'none' }, title('遗传风险')]} right={title('右')} />);
  expect(screen.queryByText('遗传风险')).toBeNull();
  expect(screen.getByText('右')).toBeTruthy();
});
