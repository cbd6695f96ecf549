import { FlatList, StyleSheet } from 'react-native';
import { EmptyPage } from '@/components/EmptyPage';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import { spacing } from '@/components/tokens';
import { appConstants } from '@/core/constants';
import type { TopicModule } from '../api/topics';
import { Question } from './Question';
import { useTopicList } from './useTopicList';

/** The topics of one kind, with room for the button that lies over them. */
export const List = ({ module }: { module: TopicModule }) => {
  const { list, isLoading, error, listProps, refresh } = useTopicList(module);
  if (!list.length) {
    return isLoading || error ? (
      <BaseErrorHandle
        loading={isLoading}
        code={error?.errorCode}
        reload={refresh}
        hasPaddingTop={false}
      />
    ) : (
      <EmptyPage text="暂无帖子" />
    );
  }
  return (
    <FlatList
      {...listProps}
      testID={`topics:${module}`}
      initialNumToRender={3}
      contentContainerStyle={styles.content}
      renderItem={({ item }) => <Question topic={item} module={module} />}
    />
  );
};

const styles = StyleSheet.create({
  content: {
    gap: spacing.md,
    padding: spacing.lg,
    paddingBottom: 64 + spacing.xl + appConstants.touchBarHeight,
  },
});
