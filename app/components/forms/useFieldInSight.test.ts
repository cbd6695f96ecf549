import { act, renderHook } from '@testing-library/react-native';
import { type LayoutChangeEvent, type ScrollView, TextInput, type View } from 'react-native';
import { useFieldInSight } from './useFieldInSight';

test('the field in use stays in sight when the keyboard comes and when the next field follows', () => {
  const scroller = renderHook(() => useFieldInSight()).result.current;
  const scrollTo = jest.fn();
  scroller.ref.current = { scrollTo } as unknown as ScrollView;
  scroller.innerViewRef.current = {} as View;
  const focus = (top: number) => {
    const measureLayout = (_: View, tell: (...box: number[]) => void) => tell(0, top, 300, 48);
    const field = { measureLayout } as unknown as TextInput;
    jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field);
    scroller.onFocus();
  };
  const layOut = (height: number) =>
    act(() => scroller.onLayout({ nativeEvent: { layout: { height } } } as LayoutChangeEvent));

  // A field that has the focus from the start reports it before there is a layout.
  focus(300);
  layOut(700);
  expect(scrollTo).not.toHaveBeenCalled();
  layOut(400);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 44 });
  focus(380);
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 124 });
});
