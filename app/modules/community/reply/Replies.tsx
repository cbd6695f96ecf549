import { useCallback, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { PURE_WHITE } from '@/components/tokens';
import { usePagedList } from '@/components/usePagedList';
import type { FetchPage } from '@/core/requests/pagedList';
import { navigator } from '@/navigation/navigator';
import type { TopicComment } from '../api/comments';
import type { DeletedComment } from '../comments/CommentAndLikeNum';
import { COMMENT_BAR_HEIGHT, CommentBtn } from '../comments/CommentBtn';
import { CommentFooter } from '../comments/CommentFooter';
import type { CommentChanges } from '../comments/CommentRow';
import { useLikes, withLike } from '../comments/useLikes';
import { Question } from './Question';
import { ReplyRow } from './ReplyRow';

interface Props {
  comment: TopicComment;
  fetchPage: FetchPage<TopicComment>;
  onChange: (change: (comment: TopicComment) => TopicComment) => void;
  openTopic?: () => void;
  /** The title is out of sight, or to be seen again. */
  onTitleHidden: (isHidden: boolean) => void;
  /** Who has opened the screen hears of what happens to the replies. */
  changes: Partial<CommentChanges>;
}

/** A comment and its replies. */
export const Replies = ({
  comment,
  fetchPage,
  onChange,
  openTopic,
  onTitleHidden,
  changes,
}: Props) => {
  const { id: commentId, user } = comment;
  const { updateComment, removeComment } = changes;
  const replies = usePagedList<TopicComment>({ getKey: ({ id }) => id, fetchPage });
  const { list, listProps, update } = replies;

  const like = useLikes(
    useCallback(
      (id, isLike) => {
        if (id === commentId) onChange((shown) => withLike(shown, isLike));
        else update((all) => all.map((one) => (one.id === id ? withLike(one, isLike) : one)));
      },
      [commentId, onChange, update],
    ),
  );

  const saveApply = useCallback(
    (targetId: string, reply: TopicComment) => {
      update((all) => [
        reply,
        ...all.map((one) =>
          one.id === targetId ? { ...one, commentCount: (one.commentCount ?? 0) + 1 } : one,
        ),
      ]);
      onChange((shown) => ({ ...shown, commentCount: (shown.commentCount ?? 0) + 1 }));
      updateComment?.(commentId, reply);
    },
    [commentId, onChange, update, updateComment],
  );

  const answer = useCallback(
    (to: TopicComment) =>
      navigator.push('community/save-reply', {
        commentId: to.id,
        toUserName: to.user?.name || to.toUser?.name,
        saveApply,
      }),
    [saveApply],
  );

  const deleteSecondAnswer = useCallback(
    ({ commentId: secondCommentId }: DeletedComment) => {
      update((all) => all.filter(({ id }) => id !== secondCommentId));
      onChange((shown) => ({
        ...shown,
        commentCount: Math.max(0, (shown.commentCount ?? 0) - 1),
      }));
      removeComment?.({ commentId, secondCommentId });
    },
    [commentId, onChange, update, removeComment],
  );

  const titleHeight = useRef(0);
  return (
    <View style={styles.page}>
      <FlatList
        {...listProps}
        onRefresh={undefined}
        testID="replies"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          onTitleHidden(
            titleHeight.current > 0 && nativeEvent.contentOffset.y >= titleHeight.current,
          )
        }
        ListHeaderComponent={
          <Question
            comment={comment}
            calcTitleHeight={(height) => {
              titleHeight.current = height;
            }}
            openTopic={openTopic}
            handleReply={() => answer(comment)}
            handlePressLike={() => void like(commentId, !!comment.isLike)}
          />
        }
        ListFooterComponent={<CommentFooter {...replies} />}
        renderItem={({ item, index }) => (
          <ReplyRow
            reply={item}
            commentUserId={user?.id}
            isLast={index === list.length - 1}
            handleReply={answer}
            handlePressLike={like}
            deleteSecondAnswer={deleteSecondAnswer}
          />
        )}
        contentContainerStyle={styles.content}
      />
      <CommentBtn handlePress={() => answer(comment)} />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PURE_WHITE },
  content: { paddingBottom: COMMENT_BAR_HEIGHT },
});
