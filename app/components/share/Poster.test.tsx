import { act, fireEvent, render } from '@testing-library/react-native';
import { createRef } from 'react';
import { Image, type View } from 'react-native';
import { Poster } from './Poster';

test('only a poster whose own picture has come can be captured', () => {
  const ref = createRef<View>();
  const draw = (picture?: string) => <Poster ref={ref} picture={picture} style={{}} />;
  const { rerender, UNSAFE_getByType } = render(draw('first'));
  const load = () => act(() => void fireEvent(UNSAFE_getByType(Image), 'load'));
  expect(ref.current).toBeNull();
  load();
  expect(ref.current).not.toBeNull();

  rerender(draw('second'));
  expect(ref.current).toBeNull();
  load();
  expect(ref.current).not.toBeNull();

  rerender(draw());
  load();
  expect(ref.current).toBeNull();
});
