import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { NoRows } from '@/components/NoRows';
import type { usePagedList } from '@/components/usePagedList';

interface Props<Item> {
  pages: ReturnType<typeof usePagedList<Item>>;
  renderItem: (entry: { item: Item }) => ReactElement;
}

/** One kind of what a member has written. */
export const DynamicList = <Item,>({ pages, renderItem }: Props<Item>) => {
  if (!pages.list.length) {
    return <NoRows pages={pages} text="暂无相关内容" />;
  }
  return <FlatList {...pages.listProps} refreshControl={undefined} renderItem={renderItem} />;
};
