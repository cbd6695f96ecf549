import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ARROW_GREY, LINE, spacing, textStyles } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import { useAppSelector } from '@/core/state/store';
import { toPlainText } from '@/core/utils';
import type { TopicComment } from '../api/comments';
import { CommentAndLikeNum, type DeletedComment } from '../comments/CommentAndLikeNum';
import { deleteByAdmin } from '../comments/CommentRow';
import { ExpandableText } from '../comments/ExpandableText';
import { authorOf, UserInfo } from '../UserInfo';

interface Props {
  reply: TopicComment;
  /** Who has written the comment that all replies stand under. */
  commentUserId?: string;
  isLast: boolean;
  handleReply: (to: TopicComment) => void;
  handlePressLike: (id: string, isLike: boolean) => void;
  deleteSecondAnswer: (deleted: DeletedComment) => void;
}

/** A reply to a comment, or to another reply. */
export const ReplyRow = memo(
  ({ reply, commentUserId, isLast, handleReply, handlePressLike, deleteSecondAnswer }: Props) => {
    const { id, user, toUser, date, content, isLike } = reply;
    const isSelf = useAppSelector((state) => !!user?.id && state.user.userId === user.id);
    const addressee = toUser?.id && toUser.id !== commentUserId ? `@${toUser.name ?? ''} ` : '';
    const isDeleted = reply.status === deleteByAdmin;
    return (
      <View style={[styles.row, !isLast && styles.ruled]}>
        <View style={styles.head}>
          <UserInfo {...authorOf(user, date)} />
          {!isDeleted && (
            <CommentAndLikeNum
              id={id}
              relateId={reply.relateId}
              userId={user?.id}
              isSelf={isSelf}
              showCommentCount={false}
              commentCount={reply.commentCount}
              likeCount={reply.likeCount}
              isLike={isLike}
              handlePressComment={() => handleReply(reply)}
              handlePressLike={() => handlePressLike(id, !!isLike)}
              deleteAnswer={deleteSecondAnswer}
            />
          )}
        </View>
        {isDeleted ? (
          <Text style={[styles.text, styles.deleted]}>该评论已被删除</Text>
        ) : (
          <Pressable
            onPress={() => handleReply(reply)}
            style={({ pressed }) => [styles.text, pressed && styles.pressed]}
          >
            <ExpandableText content={addressee + toPlainText(content)} numberOfLines={10} />
          </Pressable>
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  row: { gap: spacing.xs, marginHorizontal: 20, paddingVertical: spacing.lg },
  ruled: { borderBottomWidth: screenMetrics.onePt, borderBottomColor: LINE },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { marginLeft: 45 },
  pressed: { opacity: 0.6 },
  deleted: { ...textStyles.secondary, color: ARROW_GREY },
});
