import { StyleSheet, View } from 'react-native';
import { LINE, spacing } from '@/components/tokens';
import { screenMetrics } from '@/core/screenMetrics';
import type { TopicComment } from '../api/comments';
import { CommentAndLikeNum } from '../comments/CommentAndLikeNum';
import { UserHtml } from '../UserHtml';
import { authorOf, UserInfo } from '../UserInfo';

const contentStyle = `
img { width: 99% !important; box-sizing: border-box; border: 1px solid #e2e2e2; border-radius: 8px; }
p, a { margin: 0; padding: 0; font-size: 15px; line-height: 32px; text-align: left; overflow-wrap: anywhere; }`;

interface Props {
  comment: TopicComment;
  handleReply: () => void;
  handlePressLike: () => void;
}

/** A comment in full, above its replies. */
export const Question = ({ comment, handleReply, handlePressLike }: Props) => (
  <View style={styles.body}>
    <View style={styles.head}>
      <UserInfo {...authorOf(comment.user, comment.date)} />
      <CommentAndLikeNum
        id={comment.id}
        relateId={comment.relateId}
        userId={comment.user?.id}
        isLike={comment.isLike}
        likeCount={comment.likeCount}
        commentCount={comment.commentCount}
        handlePressComment={handleReply}
        handlePressLike={handlePressLike}
      />
    </View>
    {!!comment.content?.trim() && <UserHtml content={comment.content} inlineStyle={contentStyle} />}
  </View>
);

const styles = StyleSheet.create({
  body: {
    gap: spacing.md,
    paddingBottom: spacing.lg,
    paddingHorizontal: 20,
    borderBottomWidth: screenMetrics.onePt,
    borderBottomColor: LINE,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
});
