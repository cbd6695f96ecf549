import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { SnapScrollerProps } from './snapScroller';
import { followSnapScrolling } from './snapScrolling';

export type { SnapScrollerHandle, SnapScrollerProps } from './snapScroller';

export const SnapScroller = ({
  ref,
  step,
  rowsBeside,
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
    const openedAt = performance.now();
    const turnToRow = (event: MouseEvent) => {
      // The second tap of a hasty pair, on the button that has opened the wheel.
      if (event.timeStamp - openedAt < 300) return;
      const distance = event.clientY - element.getBoundingClientRect().top;
      const row = Math.floor((element.scrollTop + distance) / step) - rowsBeside;
      if (row >= 0) followed.turnTo(row, true);
    };
    element.addEventListener('click', turnToRow);
    return () => {
      followed.stop();
      element.removeEventListener('click', turnToRow);
    };
  }, [step]);

  useImperativeHandle(
    ref,
    () => ({
      getPosition: () => scrolling.current?.getPosition() ?? 0,
      turnTo: (index) => scrolling.current?.turnTo(index, true),
    }),
    [],
  );

  return (
    <View ref={view} style={[styles.scroller, style]}>
      <View style={{ marginVertical: rowsBeside * step }}>{children}</View>
    </View>
  );
};

const styles = StyleSheet.create({
  scroller: {
    overflowY: 'scroll',
    overscrollBehavior: 'contain',
    scrollSnapType: 'y mandatory',
    scrollbarWidth: 'none',
    // A layer of its own: the browser then scrolls beside the page's scripts.
    willChange: 'transform',
    userSelect: 'none',
    cursor: 'grab',
  } as unknown as ViewStyle,
});
