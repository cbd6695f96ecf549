import { Pressable } from 'react-native';
import { usePagedList } from '@/components/usePagedList';
import { stateStore, useAppSelector } from '@/core/state/store';
import { navigator } from '@/navigation/navigator';
import { deleteCommunity } from '../api/topicActions';
import { after, type CommunityTopic, fetchQuestionList, PAGE_SIZE } from '../api/topics';
import { deleteAfterAsking } from '../deleteAfterAsking';
import { DynamicList } from './DynamicList';
import { DynamicFooter, dynamicStyles, TaggedTitle } from './DynamicRow';

interface RowProps {
  topic: CommunityTopic;
  isOtherInfo: boolean;
  handleDelete: (topic: CommunityTopic) => void;
}

const ArticleRow = ({ topic, isOtherInfo, handleDelete }: RowProps) => (
  <Pressable
    onPress={() => navigator.push('community/message-detail', { id: topic.id })}
    style={({ pressed }) => [dynamicStyles.row, pressed && dynamicStyles.pressed]}
  >
    <TaggedTitle title={topic.topic} tagName={topic.tagName} />
    <DynamicFooter
      counts={[`${topic.commentCount ?? 0} 评论`]}
      date={topic.date}
      handleDelete={isOtherInfo ? undefined : () => handleDelete(topic)}
    />
  </Pressable>
);

/** The topics of a member. */
export const TopicList = ({ userId }: { userId: string }) => {
  const isOtherInfo = useAppSelector(({ user }) => user.userId !== userId);
  const pages = usePagedList<CommunityTopic>({
    subject: userId,
    getKey: ({ id }) => id,
    fetchPage: async (_, known) => {
      const { baselineId, refreshMode } = after(known.at(-1));
      const { data } = await fetchQuestionList(baselineId, PAGE_SIZE, refreshMode, userId);
      const list = data?.list ?? [];
      return { list, isEnd: !list.length || known.length + list.length >= (data?.count ?? 0) };
    },
  });

  const remove = ({ id, module = '' }: CommunityTopic) =>
    deleteAfterAsking({
      message: '删除帖子后，帖子下所有的评论都会被删除',
      send: () => stateStore.dispatch(deleteCommunity(id, module)),
      onDeleted: () => pages.update((list) => list.filter((one) => one.id !== id)),
    });

  return (
    <DynamicList
      pages={pages}
      renderItem={({ item }) => (
        <ArticleRow topic={item} isOtherInfo={isOtherInfo} handleDelete={remove} />
      )}
    />
  );
};
