import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { EmptyPage } from '@/components/EmptyPage';
import { BaseErrorHandle } from '@/components/errors/BaseErrorHandle';
import type { usePagedList } from '@/components/usePagedList';

interface Props<Item> {
  pages: ReturnType<typeof usePagedList<Item>>;
  renderItem: (entry: { item: Item }) => ReactElement;
}

/** One kind of what a member has written. */
export const DynamicList = <Item,>({ pages, renderItem }: Props<Item>) => {
  const { list, isLoading, error, listProps, refresh } = pages;
  if (list.length) {
    return <FlatList {...listProps} onRefresh={undefined} renderItem={renderItem} />;
  }
  if (!isLoading && !error) return <EmptyPage text="暂无相关内容" />;
  return (
    <BaseErrorHandle
      loading={isLoading}
      code={error?.errorCode}
      reload={refresh}
      hasPaddingTop={false}
    />
  );
};
