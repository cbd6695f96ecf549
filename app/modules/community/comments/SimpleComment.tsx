import { StyleSheet, Text, View } from 'react-native';
import { IconFont } from '@/components/IconFont';
import {
  ACTION_BLUE,
  FONT_BLACK,
  PAGE_GROUND,
  radii,
  spacing,
  textStyles,
} from '@/components/tokens';
import { toPlainText } from '@/core/utils';
import type { TopicComment } from '../api/comments';

interface Props {
  comments: TopicComment[];
  /** How many replies there are in all. */
  commentCount: number;
  /** Who has written the comment above. */
  userId?: string;
}

/** The first replies to a comment. */
export const SimpleComment = ({ comments, commentCount, userId }: Props) => (
  <View style={styles.box}>
    {comments.map(({ id, user, toUser, content }) => (
      <Text key={id} numberOfLines={2} style={textStyles.secondary}>
        {user?.name}
        {!!toUser?.id && toUser.id !== userId && `@${toUser.name ?? ''}`}：
        <Text style={styles.text}>{toPlainText(content)}</Text>
      </Text>
    ))}
    {commentCount > 2 && (
      <View style={styles.all}>
        <Text style={styles.allText}>查看全部{commentCount} 条评论</Text>
        <View style={styles.arrow}>
          <IconFont name="ic_24_rounder_triangle" size={8} color={ACTION_BLUE} />
        </View>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: spacing.xs,
    padding: spacing.md,
    borderRadius: radii.button,
    backgroundColor: PAGE_GROUND,
  },
  text: { color: FONT_BLACK },
  all: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  allText: { ...textStyles.secondary, color: ACTION_BLUE },
  arrow: { transform: [{ rotate: '-90deg' }] },
});
