import {
  Children,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { followSnapScrolling } from './snapScrolling';

interface Props {
  ref?: Ref<Pick<PageView, 'setPage' | 'setPageWithoutAnimation'>>;
  initialPage?: number;
  onPageSelected?: (event: { nativeEvent: { position: number } }) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface PageView {
  setPage: (page: number) => void;
  setPageWithoutAnimation: (page: number) => void;
}

export const PageView = ({ ref, initialPage = 0, onPageSelected, style, children }: Props) => {
  const view = useRef<View>(null);
  const scrolling = useRef<ReturnType<typeof followSnapScrolling>>(undefined);
  const newest = useRef(onPageSelected);
  newest.current = onPageSelected;
  const first = useRef(initialPage).current;

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    let page = 0;
    if (first) element.scrollLeft = first * element.clientWidth;
    const followed = followSnapScrolling(element, {
      horizontal: true,
      getStep: () => element.clientWidth,
      onSettle: (position) => {
        if (position === page) return;
        page = position;
        newest.current?.({ nativeEvent: { position } });
      },
    });
    scrolling.current = followed;
    return followed.stop;
  }, [first]);

  useImperativeHandle(
    ref,
    () => ({
      setPage: (page) => scrolling.current?.turnTo(page, true),
      setPageWithoutAnimation: (page) => scrolling.current?.turnTo(page, false),
    }),
    [],
  );

  return (
    <View ref={view} style={[styles.scroller, style]}>
      {Children.map(children, (child) => (
        <View style={styles.page}>{child}</View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  scroller: {
    flexDirection: 'row',
    overflowX: 'scroll',
    overflowY: 'hidden',
    overscrollBehaviorX: 'contain',
    scrollSnapType: 'x mandatory',
    scrollbarWidth: 'none',
    userSelect: 'none',
    willChange: 'transform',
  } as unknown as ViewStyle,
  page: {
    width: '100%',
    height: '100%',
    flexShrink: 0,
    scrollSnapAlign: 'center',
    // A quick swipe turns one page.
    scrollSnapStop: 'always',
  } as ViewStyle,
});
