import { act, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { getOverlays } from '@/core/overlays/overlays';
import { ExplainSheet } from './ExplainSheet';
import { OverlayHost } from './OverlayHost';

jest.mock('../IconFont', () => ({ IconFont: () => null }));
jest.useFakeTimers();

const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const show = (title: string) => act(() => ExplainSheet.show({ title, content: `${title}…` }));

beforeEach(() => {
  render(<OverlayHost />);
});

test('a sheet shown while the old one slides out stays, whatever the old one is told', () => {
  show('一');
  pass(400);
  const { onRequestClose } = screen.UNSAFE_getByType(Modal).props;
  show('二');
  act(onRequestClose);
  pass(400);
  expect(screen.queryByText('一')).toBeNull();
  expect(screen.getByText('二…')).toBeTruthy();

  act(ExplainSheet.hide);
  act(ExplainSheet.hide);
  pass(400);
  expect(screen.queryByText('二')).toBeNull();
  expect(getOverlays()).toEqual([]);
});

test('a sheet that is closed before it could show leaves nothing behind', () => {
  act(() => {
    ExplainSheet.show({ title: '一', content: '' });
    ExplainSheet.hide();
  });
  pass(400);
  expect(getOverlays()).toEqual([]);
});
