import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel } from './Carousel';

const mockMoves: [page: number, animated: boolean][] = [];

jest.mock('@/platform/pageView', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    PageView: ({ ref, ...props }: { ref: unknown }) => {
      useImperativeHandle(ref, () => ({
        setPage: (page: number) => mockMoves.push([page, true]),
        setPageWithoutAnimation: (page: number) => mockMoves.push([page, false]),
      }));
      return <View testID="pager" {...props} />;
    },
  };
});

const getMarked = () =>
  screen.getAllByRole('button').findIndex((dot) => dot.props.accessibilityState.selected);
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => {
  jest.useFakeTimers();
  mockMoves.length = 0;
});
afterEach(() => jest.useRealTimers());

it('starts at a page, turns by its dots and reports the page a quick swipe ends on', () => {
  const onPageSelected = jest.fn();
  const renderPages = (initialPage: number) => (
    <Carousel initialPage={initialPage} onPageSelected={onPageSelected}>
      {[1, 2, 3, 4, 5].map((page) => (
        <Text key={page}>{page}</Text>
      ))}
      {false}
    </Carousel>
  );
  const { rerender, unmount } = render(renderPages(2));
  const report = (position?: number) =>
    fireEvent(screen.getByTestId('pager'), 'pageSelected', { nativeEvent: { position } });

  expect(screen.getAllByRole('button')).toHaveLength(5);
  expect([getMarked(), mockMoves]).toEqual([2, []]);
  wait(100);
  expect(mockMoves).toEqual([[2, false]]);

  fireEvent.press(screen.getByLabelText('第5页，共5页'));
  wait(100);
  expect(mockMoves.at(-1)).toEqual([4, true]);
  expect(getMarked()).toBe(2);

  for (const page of [1, 2, 3, undefined]) {
    report(page);
    wait(90);
  }
  expect(onPageSelected.mock.calls).toEqual([[3]]);
  expect(getMarked()).toBe(3);

  rerender(renderPages(3));
  wait(100);
  expect(mockMoves.at(-1)).toEqual([4, true]);
  rerender(renderPages(0));
  wait(100);
  expect(mockMoves.at(-1)).toEqual([0, false]);

  report(1);
  unmount();
  wait(200);
  expect(onPageSelected).toHaveBeenCalledTimes(1);
});
