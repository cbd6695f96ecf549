import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import Swipeable from 'react-native-gesture-handler/Swipeable';
import { PURE_WHITE, textStyles } from '@/components/tokens';
import { useHint } from '@/components/useHint';
import { alertService } from '@/core/overlays/alertService';

const WIDTH = 108;
const PREVIEW_TIME = 900;

/** What ends the preview of a list that has still to show how to delete. */
export const useSwipePreview = (key?: string) => {
  const [isDue, settle] = useHint(key, true);
  return isDue ? settle : undefined;
};

/** The row that stands open: it closes when another one opens. */
let opened: RefObject<Swipeable | null> | undefined;

interface Props {
  /** What a screen reader says of the way to delete. */
  deleteLabel: string;
  /** Asked before. */
  question: string;
  /** Shows once that the row can be swiped; called when it has. */
  onPreviewed?: () => void;
  onOpen: () => void;
  onDelete: () => void;
  children: (press: (event: GestureResponderEvent) => void) => ReactNode;
}

/** A row that a swipe to the left opens to delete it. */
export const SwipeRow = ({
  deleteLabel,
  question,
  onPreviewed,
  onOpen,
  onDelete,
  children,
}: Props) => {
  const swipe = useRef<Swipeable>(null);
  /** Where the finger has come down. */
  const start = useRef<number>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each row that is to show it
  useEffect(() => {
    if (!onPreviewed) return;
    const timers = [
      setTimeout(() => {
        // Whoever has opened a row knows how.
        if (opened?.current) onPreviewed();
        else swipe.current?.openRight();
      }, PREVIEW_TIME / 2),
      setTimeout(() => {
        swipe.current?.close();
        onPreviewed();
      }, 2 * PREVIEW_TIME),
    ];
    return () => timers.forEach(clearTimeout);
  }, [!onPreviewed]);

  const askToDelete = () =>
    alertService.alert('', question, [
      { text: '取消', isCancel: true, onPress: () => swipe.current?.close() },
      { text: '确认删除', onPress: onDelete },
    ]);

  const press = ({ nativeEvent: { pageX } }: GestureResponderEvent) => {
    const way = Math.abs(pageX - (start.current ?? pageX));
    start.current = undefined;
    // In a browser a swipe ends with a press.
    if (way > 10) return;
    swipe.current?.close();
    onOpen();
  };

  return (
    <View>
      <Swipeable
        ref={swipe}
        overshootRight={false}
        onSwipeableWillOpen={() => {
          if (opened !== swipe) opened?.current?.close();
          opened = swipe;
        }}
        onSwipeableWillClose={() => {
          if (opened === swipe) opened = undefined;
        }}
        renderRightActions={() => (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={deleteLabel}
            onPress={askToDelete}
            style={styles.delete}
          >
            <Text style={styles.deleteText}>删除</Text>
          </Pressable>
        )}
      >
        <View
          onStartShouldSetResponderCapture={({ nativeEvent }) => {
            start.current = nativeEvent.pageX;
            return false;
          }}
        >
          {children(press)}
        </View>
      </Swipeable>
      {onPreviewed && (
        // An open row only closes when it is pressed, and nobody has opened this one.
        <Pressable
          accessible={false}
          onPress={() => {
            swipe.current?.close();
            onPreviewed();
            onOpen();
          }}
          style={styles.previewed}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  delete: {
    width: WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgb(255, 74, 77)',
  },
  previewed: { ...StyleSheet.absoluteFill, right: WIDTH },
  deleteText: { ...textStyles.body, color: PURE_WHITE },
});
