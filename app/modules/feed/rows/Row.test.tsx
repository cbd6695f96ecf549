import { render, screen } from '@testing-library/react-native';
import type { FeedItem } from '../types';
import { Row } from './Row';

test('a gene card is drawn anew when another person’s card has the same id', () => {
  const card = (title: string) =>
    ({ id: 'card', module: 'brightCard', data: { title } }) as FeedItem;
  const { rerender } = render(<Row item={card('一杯就脸红')} />);
  rerender(<Row item={card('香菜免了')} />);
  expect(screen.getByText('香菜免了')).toBeTruthy();
});
