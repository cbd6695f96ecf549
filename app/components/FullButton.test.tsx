import { fireEvent, render, screen } from '@testing-library/react-native';
import { FullButton } from './FullButton';

test.each([
  [{}, '提交', 1],
  [{ loading: true }, null, 0],
  [{ disabled: true }, '提交', 0],
  [{ disabled: true, loading: true }, '提交', 0],
])('with %j', (state, text, presses) => {
  const handlePress = jest.fn();
  render(
    <FullButton {...state} handlePress={handlePress}>
      提交
    </FullButton>,
  );
  expect(screen.queryByText('提交')?.props.children ?? null).toBe(text);
  fireEvent.press(screen.getByRole('button'));
  expect(handlePress).toHaveBeenCalledTimes(presses);
});
