import { useCallback, useState } from 'react';
import { inOrder } from '@/core/inOrder';
import { showFailure } from '@/core/overlays/showFailure';
import { changeToLike, changeToNotLike, type TopicComment } from '../api/comments';

/** The comment as it shows once the user likes it, or no longer does. */
export const withLike = <Comment extends Partial<TopicComment>>(
  comment: Comment,
  isLike: boolean,
): Comment => {
  if (!!comment.isLike === isLike) return comment;
  const likeCount = Math.max(0, (comment.likeCount ?? 0) + (isLike ? 1 : -1));
  return { ...comment, isLike, likeCount };
};

/** Likes a comment, or takes that back. It shows at once, and goes back when the service refuses. */
export const useLikes = (show: (id: string, isLike: boolean) => void) => {
  const [send] = useState(inOrder);
  return useCallback(
    async (id: string, isLike: boolean) => {
      show(id, !isLike);
      try {
        await send(() => (isLike ? changeToNotLike(id) : changeToLike(id)));
      } catch (error) {
        show(id, isLike);
        showFailure(error, '操作失败，请稍后重试');
      }
    },
    [send, show],
  );
};
