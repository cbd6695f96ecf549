import { type ComponentProps, type ReactElement, useCallback, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PURE_WHITE } from '@/components/tokens';
import type { usePagedList } from '@/components/usePagedList';
import type { TopicComment } from '../api/comments';
import { COMMENT_BAR_HEIGHT, CommentBtn } from './CommentBtn';
import { CommentFooter } from './CommentFooter';

interface Props
  extends Pick<ComponentProps<typeof FlatList<TopicComment>>, 'testID' | 'renderItem'> {
  comments: ReturnType<typeof usePagedList<TopicComment>>;
  /** Draws what they are about, and tells how high its title is. */
  renderHeader: (calcTitleHeight: (height: number) => void) => ReactElement;
  /** The title is out of sight, or to be seen again. */
  onTitleHidden: (isHidden: boolean) => void;
  onWrite: () => void;
}

/** Comments below what they are about, and the way to write another. */
export const CommentList = ({ comments, renderHeader, onTitleHidden, onWrite, ...rows }: Props) => {
  const titleHeight = useRef(0);
  const calcTitleHeight = useCallback((height: number) => {
    titleHeight.current = height;
  }, []);
  return (
    <View style={styles.page}>
      <FlatList
        {...comments.listProps}
        {...rows}
        onRefresh={undefined}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          onTitleHidden(
            titleHeight.current > 0 && nativeEvent.contentOffset.y >= titleHeight.current,
          )
        }
        ListHeaderComponent={renderHeader(calcTitleHeight)}
        ListFooterComponent={<CommentFooter {...comments} />}
        contentContainerStyle={styles.content}
      />
      <CommentBtn handlePress={onWrite} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  content: { paddingBottom: COMMENT_BAR_HEIGHT },
});
