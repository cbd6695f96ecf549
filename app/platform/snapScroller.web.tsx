import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SnapScrollerProps } from './snapScroller';
import { followSnapScrolling } from './snapScrolling';

export type { SnapScrollerHandle, SnapScrollerProps } from './snapScroller';

export const snapPoint = { scrollSnapAlign: 'center' } as ViewStyle;

export const SnapScroller = ({
  ref,
  step,
  start,
  onSettle,
  style,
  children,
}: SnapScrollerProps) => {
  const view = useRef<View>(null);
  const scrolling = useRef<ReturnType<typeof followSnapScrolling>>(undefined);
  const newest = useRef(onSettle);
  newest.current = onSettle;

  // biome-ignore lint/correctness/useExhaustiveDependencies: the start counts once
  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    element.scrollTop = start * step;
    const followed = followSnapScrolling(element, {
      getStep: () => step,
      onSettle: (index) => newest.current(index),
    });
    scrolling.current = followed;
    return followed.stop;
  }, [step]);

  useImperativeHandle(
    ref,
    () => ({
      getPosition: () => scrolling.current?.getPosition() ?? 0,
      turnTo: (index, animated) => scrolling.current?.turnTo(index, animated),
    }),
    [],
  );

  return (
    <View ref={view} style={[styles.scroller, style]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  scroller: {
    overflowY: 'scroll',
    overscrollBehavior: 'contain',
    scrollSnapType: 'y mandatory',
    scrollbarWidth: 'none',
    userSelect: 'none',
    cursor: 'grab',
  } as unknown as ViewStyle,
});
