import { Children, isValidElement, type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageView } from '@/platform/pageView';
import { PURE_WHITE } from './tokens';

interface Props {
  /** The page to show first. Another value moves the pager there. */
  initialPage?: number;
  showPagination?: boolean;
  /** Laid over the widget's own styles. */
  customStyles?: {
    container?: StyleProp<ViewStyle>;
    pager?: StyleProp<ViewStyle>;
    pagination?: StyleProp<ViewStyle>;
    dot?: StyleProp<ViewStyle>;
    activeDot?: StyleProp<ViewStyle>;
  };
  /** The pager came to rest on another page. */
  onPageSelected?: (page: number) => void;
  /** Every element is a page. */
  children: ReactNode;
}

const DELAY = 100;

/** Full pages side by side, with a dot for each. */
export const Carousel = ({
  initialPage = 0,
  showPagination = true,
  customStyles = {},
  onPageSelected,
  children,
}: Props) => {
  const [current, setCurrent] = useState(initialPage);
  const pager = useRef<PageView>(null);
  const turning = useRef<ReturnType<typeof setTimeout>>(undefined);
  const selecting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const reported = useRef<number>(undefined);
  const newest = useRef(onPageSelected);
  newest.current = onPageSelected;
  const pages = Children.toArray(children).filter(isValidElement);

  /** A pager that was only just drawn does not obey yet. */
  const setPage = useRef((page: number, animated = true) => {
    clearTimeout(turning.current);
    turning.current = setTimeout(() => {
      if (animated) pager.current?.setPage(page);
      else pager.current?.setPageWithoutAnimation(page);
    }, DELAY);
  }).current;

  useEffect(() => {
    // An owner that follows the pager must not pull it back from the next swipe.
    if (initialPage !== reported.current) setPage(initialPage, false);
  }, [initialPage, setPage]);

  useEffect(
    () => () => {
      clearTimeout(turning.current);
      clearTimeout(selecting.current);
    },
    [],
  );

  /** A quick swipe over several pages counts once. */
  const select = (page?: number) => {
    if (page === undefined) return;
    clearTimeout(selecting.current);
    selecting.current = setTimeout(() => {
      reported.current = page;
      setCurrent(page);
      newest.current?.(page);
    }, DELAY);
  };

  return (
    <View style={[styles.container, customStyles.container]}>
      <PageView
        ref={pager}
        initialPage={initialPage}
        removeClippedSubviews={false}
        onPageSelected={({ nativeEvent }) => select(nativeEvent.position)}
        style={[styles.pager, customStyles.pager]}
      >
        {pages.map((page) => (
          <View key={page.key} style={styles.pager}>
            {page}
          </View>
        ))}
      </PageView>
      {showPagination && (
        <View style={[styles.pagination, customStyles.pagination]}>
          {pages.map(({ key }, index) => (
            <Pressable
              key={key}
              accessibilityRole="button"
              accessibilityLabel={`第${index + 1}页，共${pages.length}页`}
              aria-selected={index === current}
              hitSlop={2}
              onPress={() => setPage(index)}
              style={[
                styles.dot,
                customStyles.dot,
                index === current && [styles.activeDot, customStyles.activeDot],
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { flex: 1 },
  pager: { flex: 1 },
  pagination: {
    position: 'absolute',
    right: 0,
    bottom: 90,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  dot: {
    width: 6,
    height: 6,
    marginHorizontal: 4.5,
    borderRadius: 3,
    backgroundColor: '#ffffff66',
  },
  activeDot: { backgroundColor: PURE_WHITE },
});
